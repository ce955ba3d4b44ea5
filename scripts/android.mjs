import { existsSync } from 'node:fs';
import { ensurePackages, stop, tool } from './steps.mjs';

/** Builds the Android app and starts it on the connected phone or emulator. */

const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
if (!sdk || !existsSync(sdk)) {
  stop('This needs the Android SDK: install Android Studio and set ANDROID_HOME to the SDK folder.');
}
await ensurePackages();
process.exit(await tool(['expo', 'run:android', ...process.argv.slice(2)]));
