import { copyFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withMainActivity,
  withMainApplication,
  withProjectBuildGradle,
} from 'expo/config-plugins';

const flavor = process.env.EXPO_PUBLIC_FLAVOR ?? 'staging';
const staging = !['prod', 'preProd', 'prodTest'].includes(flavor);
const schemes = [staging ? 'kirovo-partner-staging' : 'kirovo-partner', 'dravik-partner'];
const BLUE = '#2b2ba0';

/** A link host without its scheme becomes an intent filter of the Android app. */
function webLinks(host: string | undefined) {
  return host
    ? [
        { scheme: 'https', host },
        { scheme: 'http', host },
      ]
    : [];
}

/** Asked for a video, phones record the best that they can: some seconds are more than the shop's story takes. */
const SMALL_RECORDINGS = `
  @Suppress("OVERRIDE_DEPRECATION", "DEPRECATION")
  override fun startActivityForResult(intent: android.content.Intent, requestCode: Int, options: Bundle?) {
    if (intent.action == android.provider.MediaStore.ACTION_VIDEO_CAPTURE) {
      intent.putExtra(android.provider.MediaStore.EXTRA_VIDEO_QUALITY, 0)
    }
    super.startActivityForResult(intent, requestCode, options)
  }
`;

/** What the generated Android project has different from the usual one. */
function withOwnAndroid(config: ExpoConfig): ExpoConfig {
  // The activity starts the component that the app registers under its own name.
  const named = withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    activity.modResults.contents = contents
      .replace('"main"', '"kirovoPartner"')
      .replace('class MainActivity : ReactActivity() {', `$&${SMALL_RECORDINGS}`);
    return activity;
  });
  // The app's own HTTP client stands ready before anything asks for one.
  const sending = withMainApplication(named, (application) => {
    const { path, contents } = application.modResults;
    copyFileSync(join(__dirname, 'src/platform/SendOnce.kt'), join(dirname(path), 'SendOnce.kt'));
    application.modResults.contents = contents.replace(
      'super.onCreate()',
      '$&\n    com.kirovo.partner.SendOnce.install(this)',
    );
    return application;
  });
  // The SMS reader asks for the SDK under a name of its own. Its usual one is older than the libraries allow.
  const built = withProjectBuildGradle(sending, (gradle) => {
    gradle.modResults.contents += '\next.OtpVerify_compileSdkVersion = ext.compileSdkVersion\n';
    return gradle;
  });
  // All of the app's languages run from left to right: a phone in Urdu must not turn its texts and lists around.
  return withAndroidManifest(built, (manifest) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    app.$['android:supportsRtl'] = 'false';
    return manifest;
  });
}

/** Updates of the app's code over the air. The phone runs none that our certificate doesn't vouch for. */
function signedUpdates(): Pick<ExpoConfig, 'updates' | 'runtimeVersion'> {
  const { UPDATES_URL, UPDATES_CERTIFICATE } = process.env;
  if (!UPDATES_URL || !UPDATES_CERTIFICATE) return { updates: { enabled: false } };
  return {
    runtimeVersion: { policy: 'fingerprint' },
    updates: {
      url: UPDATES_URL,
      codeSigningCertificate: UPDATES_CERTIFICATE,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    },
  };
}

export default ({ config }: ConfigContext): ExpoConfig =>
  withOwnAndroid({
    ...config,
    name: 'Kirovo Partner',
    slug: 'kirovo-partner',
    version: process.env.EXPO_PUBLIC_VERSION_NAME || '1.0.0',
    orientation: 'portrait',
    scheme: schemes,
    icon: './src/assets/icon.png',
    ...signedUpdates(),
    experiments: { reactCompiler: true },
    web: { bundler: 'metro', output: 'single', favicon: './src/assets/icon.png' },
    android: {
      package: staging ? 'com.kirovo.partner.staging' : 'com.kirovo.partner',
      versionCode: Number(process.env.EXPO_PUBLIC_VERSION_CODE) || 1,
      allowBackup: false,
      // Push messages come through the Firebase project of this file.
      googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
      adaptiveIcon: { foregroundImage: './src/assets/icon-foreground.png', backgroundColor: BLUE },
      permissions: [
        'INTERNET',
        'ACCESS_NETWORK_STATE',
        'ACCESS_COARSE_LOCATION',
        'ACCESS_FINE_LOCATION',
        'CAMERA',
        'POST_NOTIFICATIONS',
        'READ_CONTACTS',
        'VIBRATE',
      ],
      // Packages bring these along; the app has no use for them.
      blockedPermissions: [
        'android.permission.ACCESS_WIFI_STATE',
        'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
        'android.permission.RECORD_AUDIO',
        'android.permission.SYSTEM_ALERT_WINDOW',
        'android.permission.USE_BIOMETRIC',
        'android.permission.USE_FINGERPRINT',
        'android.permission.WRITE_CONTACTS',
      ],
      intentFilters: [
        // Other apps use this scheme too: only the links that name ours are taken.
        {
          action: 'VIEW',
          data: schemes.map((host) => ({ scheme: 'app', host })),
          category: ['BROWSABLE', 'DEFAULT'],
        },
        {
          action: 'VIEW',
          autoVerify: true,
          data: [
            ...webLinks(process.env.EXPO_PUBLIC_HOST_NAME),
            ...webLinks(process.env.EXPO_PUBLIC_PARTNER_HOST),
          ],
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ].filter((filter) => filter.data.length > 0),
    },
    plugins: [
      // The demo marketplace on the developer's computer speaks plain http; no other server is asked that way.
      ['expo-build-properties', { android: { usesCleartextTraffic: staging } }],
      'expo-font',
      // Android cuts the picture to a circle of 192 dp; at this width the logo's corners stay inside.
      [
        'expo-splash-screen',
        { image: './src/assets/launch-logo.png', imageWidth: 156, backgroundColor: BLUE },
      ],
      ['expo-camera', { recordAudioAndroid: false, microphonePermission: false }],
      ['expo-location', { isAndroidBackgroundLocationEnabled: false }],
      ['expo-video', { supportsBackgroundPlayback: false, supportsPictureInPicture: false }],
      ['react-native-maps', { androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_MAPS_KEY }],
      'expo-secure-store',
      [
        'expo-notifications',
        {
          icon: './src/assets/notification-icon.png',
          color: BLUE,
          sounds: ['./src/assets/sounds/notification.wav', './src/assets/sounds/beep.mp3'],
        },
      ],
      ['expo-image-picker', { microphonePermission: false }],
      [
        'expo-audio',
        { recordAudioAndroid: false, microphonePermission: false, enableBackgroundPlayback: false },
      ],
      // Android tells only of the apps that are named here whether they are installed.
      [
        'react-native-share',
        {
          ios: [],
          android: ['com.whatsapp', 'com.facebook.katana', 'com.instagram.android', 'org.telegram.messenger'],
        },
      ],
    ],
  });
