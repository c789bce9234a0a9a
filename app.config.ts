// Lets this file read TypeScript modules of the app.
import 'tsx/cjs';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { parseEnv } from 'node:util';
import { loadProjectEnv } from '@expo/env';
import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';
import { overrule } from './scripts/overrule';
import { withAndroidIntents } from './scripts/withAndroidIntents';
import { withAndroidPrivacy } from './scripts/withAndroidPrivacy';
import { withAndroidRequests } from './scripts/withAndroidRequests';
import { withFirebasePods } from './scripts/withFirebasePods';
import { withAddresses } from './src/platform/settings/addresses';
import type { Settings } from './src/platform/settings/builtSettings';
import { faultOf, requiredSettings } from './src/platform/settings/settingForms';

// Some of Expo's commands read this file before they read the settings.
loadProjectEnv(__dirname, { silent: true });

type Plugin = string | [string, unknown];

const setting = (name: string) => process.env[name] || undefined;

/** What is wrong with the settings. It is collected, so that all of it can be printed at once. */
const faults = new Set<string>();

function needed(name: string) {
  const value = setting(name);
  if (!value) faults.add(`The setting ${name} is missing.`);
  return value ?? '';
}

/**
 * A build on Expo's service has to set every name in `.env`: the values there are for development.
 */
function checkSamples() {
  const samples = parseEnv(readFileSync(path.join(__dirname, '.env'), 'utf8'));
  Object.keys(samples).forEach(needed);
}

/** The app refuses to start with faulty settings, so the build already fails with them. */
function checkSettings() {
  const given: Settings = Object.fromEntries(
    requiredSettings.map((name) => [name, setting(`EXPO_PUBLIC_${name}`)]),
  );
  if (process.env.EAS_BUILD) checkSamples();
  // The address may be missing here: `npm start` sets it, and an exported page uses its own origin.
  else given.API_URL ??= 'http://localhost/api';
  const settings = given.MODE === 'local' ? withAddresses(given) : given;
  for (const name of requiredSettings) {
    const fault = faultOf(name, settings[name]);
    if (fault) faults.add(fault);
  }
}

// Not checked for commands of Expo's build service that read this file without any settings.
if (!process.env.EXPO_NO_DOTENV || process.env.EAS_BUILD) checkSettings();

const appId = setting('EXPO_PUBLIC_ANDROID_APP_ID') ?? 'com.quorvel.app';
const merchant = setting('EXPO_PUBLIC_APPLE_MERCHANT_ID');
const webDomain = setting('EXPO_PUBLIC_WEB_DOMAIN');

const texts = {
  camera: 'Take pictures for your profile and your orders.',
  photos: 'Choose pictures for your profile and your orders.',
  savePhotos: 'Keep pictures of your orders and chats.',
  microphone: 'Record voice messages to our support.',
  tracking: 'This tells us which of our ads brought you here.',
};

/** The path of a file that a setting names. */
function fileOf(name: string) {
  const file = setting(name);
  if (file && !existsSync(file)) faults.add(`The setting ${name} names no file: ${file}`);
  return file;
}

const firebaseFiles = {
  android: fileOf('GOOGLE_SERVICES_JSON'),
  ios: fileOf('GOOGLE_SERVICE_INFO_PLIST'),
};

/** Firebase and Google sign-in read the same two files; without them both stay off. */
function firebasePlugins(): Plugin[] {
  if (!firebaseFiles.android || !firebaseFiles.ios) return [];
  return [
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
    '@react-native-google-signin/google-signin',
  ];
}

function messengerPlugins(): Plugin[] {
  const id = setting('EXPO_PUBLIC_INTERCOM_APP_ID');
  if (!id) return [];
  // Without them the app would crash as it starts.
  const androidApiKey = needed('INTERCOM_ANDROID_KEY');
  const iosApiKey = needed('INTERCOM_IOS_KEY');
  return [['@intercom/intercom-react-native', { appId: id, androidApiKey, iosApiKey }]];
}

function facebookPlugins(): Plugin[] {
  const appID = setting('EXPO_PUBLIC_FACEBOOK_APP_ID');
  if (!appID) return [];
  const clientToken = needed('FACEBOOK_CLIENT_TOKEN');
  const options = { appID, clientToken, displayName: 'Quorvel', isAutoInitEnabled: true };
  return [['react-native-fbsdk-next', options]];
}

/**
 * Uploads source maps, so that crash reports name lines of the source. The service has the same
 * name as in `src/core/tracking/monitoring.ts`.
 */
function monitoringPlugins(): Plugin[] {
  const platform = setting('EAS_BUILD_PLATFORM');
  if (!platform || !setting('DATADOG_API_KEY')) return [];
  return [['expo-datadog', { errorTracking: { serviceName: `crm-native-app-${platform}` } }]];
}

/**
 * Links to these pages open the app, all other pages of the web site open in the browser. For iOS
 * the same list is in the association file on the web site.
 */
const appPages = [
  { path: '/auth/login' },
  { path: '/auth/register' },
  { path: '/auth/change-password' },
  { pathPattern: '/customer/order/..*' },
  { pathPattern: '/order/..*' },
];

function appLinks() {
  if (!webDomain) return [];
  const hosts = [webDomain, `*.${webDomain}`];
  return [
    {
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: hosts.flatMap((host) => appPages.map((page) => ({ scheme: 'https', host, ...page }))),
    },
  ];
}

const view = (scheme: string) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

/**
 * With this service, Firebase would start the app in the background at each push. The app has
 * nothing to do then, but the start would be counted as a visit.
 */
const PUSH_RUNNER = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingHeadlessService';

const withManifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    // Android says whether another app can open a link only for the schemes that are listed here.
    manifest.queries.push({ intent: [view('market'), view('otpauth')] });
    // Otherwise Android restarts the activity when the font size changes or a keyboard is plugged
    // in, and what was typed is lost.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    activity.$['android:configChanges'] += '|fontScale|navigation';
    for (const application of manifest.application ?? []) {
      const runner = { $: { 'android:name': PUSH_RUNNER, 'tools:node': 'remove' } };
      application.service = [...(application.service ?? []), runner];
      // All texts are English: a phone in Arabic would turn the order of pages and tabs around.
      overrule(application, { 'android:supportsRtl': 'false' });
    }
    return mod;
  });

const config: ExpoConfig = {
  name: 'Quorvel',
  slug: 'quorvel',
  version: '1.0.0',
  orientation: 'portrait',
  scheme: ['qvl', 'quorvel'],
  userInterfaceStyle: 'automatic',
  icon: './assets/app/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: setting('IOS_APP_ID') ?? appId,
    supportsTablet: true,
    usesAppleSignIn: true,
    config: { usesNonExemptEncryption: false },
    entitlements: merchant ? { 'com.apple.developer.in-app-payments': [merchant] } : {},
    googleServicesFile: firebaseFiles.ios,
    associatedDomains: webDomain ? [`applinks:${webDomain}`, `applinks:*.${webDomain}`] : [],
    infoPlist: {
      // iOS says whether another app can open a link only for the schemes that are listed here.
      LSApplicationQueriesSchemes: ['googlegmail', 'ymail', 'message', 'otpauth'],
      NSMicrophoneUsageDescription: texts.microphone,
      NSPhotoLibraryAddUsageDescription: texts.savePhotos,
    },
  },
  android: {
    package: appId,
    adaptiveIcon: {
      foregroundImage: './assets/app/icon-foreground.png',
      monochromeImage: './assets/app/icon-foreground.png',
      backgroundColor: '#4763D1',
    },
    googleServicesFile: firebaseFiles.android,
    intentFilters: appLinks(),
    allowBackup: false,
    // Templates and SDKs ask for them, the app has no use for them.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.RECORD_AUDIO',
      'android.permission.RECEIVE_BOOT_COMPLETED',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    // Firebase's iOS libraries are Swift code, which needs `useFrameworks`.
    [
      'expo-build-properties',
      {
        ios: {
          // Apps that Xcode 27 builds need scenes, but pickers and Apple's sign-in fail with them.
          // So releases are built with Xcode 26 and without scenes.
          enableSceneSupport: !process.env.EAS_BUILD,
          useFrameworks: 'static',
          // These libraries include headers of React Native, which is an error in a framework.
          forceStaticLinking: [
            'RNFBApp',
            'RNFBAnalytics',
            'RNFBMessaging',
            'RNFBRemoteConfig',
            'react-native-appsflyer',
          ],
        },
      },
    ],
    [
      'expo-splash-screen',
      {
        image: './assets/app/splash.png',
        imageWidth: 120,
        backgroundColor: '#EEF0F6',
        dark: { image: './assets/app/splash-dark.png', backgroundColor: '#161719' },
      },
    ],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    [
      'expo-image-picker',
      {
        cameraPermission: texts.camera,
        photosPermission: texts.photos,
        microphonePermission: texts.microphone,
      },
    ],
    ['expo-notifications', { icon: './assets/app/notice.png' }],
    ['react-native-file-viewer-turbo', { mimeTypes: ['*/*'] }],
    ['expo-tracking-transparency', { userTrackingPermission: texts.tracking }],
    'expo-apple-authentication',
    'expo-localization',
    ...firebasePlugins(),
    'react-native-appsflyer',
    ...messengerPlugins(),
    ...facebookPlugins(),
    ...monitoringPlugins(),
  ],
};

if (faults.size > 0) {
  // An exception would be printed with a stack trace, and some of Expo's commands mute the console.
  process.stderr.write(`${[...faults].join('\n')}\n`);
  process.exit(1);
}

export default withFirebasePods(
  withAndroidRequests(withAndroidIntents(withAndroidPrivacy(withManifest(config)))),
);
