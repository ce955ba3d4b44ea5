import { existsSync } from 'node:fs';
import { ensurePackages, stop, tool } from './steps.mjs';

/** Builds the Android app and starts it on the connected phone or emulator. */

const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
if (!sdk || !existsSync(sdk)) {
  stop('This needs the Android SDK: install Android Studio and set ANDROID_HOME to the SDK folder.');
}
await ensurePackages();
// Settings reach `android/` only when it is made, and `run:android` would take an old one as it is.
const made = await tool(['expo', 'prebuild', '--platform', 'android', '--clean', '--no-install']);
if (made !== 0) process.exit(made);
process.exit(await tool(['expo', 'run:android', ...process.argv.slice(2)]));
