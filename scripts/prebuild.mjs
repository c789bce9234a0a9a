// Checks that both native projects can be generated: with the settings of this repository, and as
// Expo's build service does it, with every outside service switched on.
import { execFile } from 'node:child_process';
import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseEnv, promisify } from 'node:util';

const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));
const LEFT_OUT = ['node_modules', '.git', '.expo', 'dist', 'android', 'ios'];
const TEMPLATE = path.join(root, 'node_modules/expo-template-bare-minimum');

const firebaseAndroid = {
  project_info: { project_number: '1', project_id: 'sample', storage_bucket: 'sample' },
  client: [
    {
      client_info: {
        mobilesdk_app_id: '1:1:android:1',
        android_client_info: { package_name: 'com.quorvel.app' },
      },
      oauth_client: [],
      api_key: [{ current_key: 'sample' }],
      services: {},
    },
  ],
  configuration_version: '1',
};

const firebaseIos = `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict>
<key>REVERSED_CLIENT_ID</key><string>com.googleusercontent.apps.sample</string>
<key>BUNDLE_ID</key><string>com.quorvel.app</string>
</dict></plist>
`;

/** The environment on Expo's build service, which does not read the `.env` of this folder. */
const atTheService = { EAS_BUILD: 'true', EAS_BUILD_PLATFORM: 'ios', EXPO_NO_DOTENV: '1' };

const everyService = {
  ...atTheService,
  ...parseEnv(readFileSync(path.join(root, '.env'), 'utf8')),
  EXPO_PUBLIC_MODE: 'prod',
  EXPO_PUBLIC_API_URL: 'https://example.com/api',
  EXPO_PUBLIC_SOCKET: 'example.com/api',
  EXPO_PUBLIC_SOCKET_CHAT: 'wss://example.com/api/stream/chat/',
  EXPO_PUBLIC_REFERER: 'https://example.com',
  EXPO_PUBLIC_FILES_URL: 'https://example.com/files/',
  EXPO_PUBLIC_BILLING: 'https://example.com/billing',
  EXPO_PUBLIC_DOMAIN: 'https://example.com',
  GOOGLE_SERVICES_JSON: './google-services.json',
  GOOGLE_SERVICE_INFO_PLIST: './GoogleService-Info.plist',
  EXPO_PUBLIC_WEB_DOMAIN: 'example.com',
  EXPO_PUBLIC_APPLE_MERCHANT_ID: 'merchant.com.quorvel.app',
  EXPO_PUBLIC_INTERCOM_APP_ID: 'sample',
  INTERCOM_ANDROID_KEY: 'sample',
  INTERCOM_IOS_KEY: 'sample',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '1',
  FACEBOOK_CLIENT_TOKEN: 'sample',
  DATADOG_API_KEY: 'sample',
};

/** What the app uses. Whatever else a template or an SDK asks for is to be blocked in app.config.ts. */
const PERMISSIONS = [
  'android.permission.INTERNET',
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.VIBRATE',
  'android.permission.WRITE_EXTERNAL_STORAGE',
  'com.google.android.gms.permission.AD_ID',
];

function checkPermissions(project) {
  const file = path.join(project, 'android/app/src/main/AndroidManifest.xml');
  for (const [entry, name] of readFileSync(file, 'utf8').matchAll(
    /<uses-permission[^>]* android:name="([^"]+)"[^>]*>/g,
  )) {
    const isBlocked = entry.includes('tools:node="remove"');
    if (!isBlocked && !PERMISSIONS.includes(name)) throw new Error(`Unused permission: ${name}`);
  }
}

function checkPodfile(project) {
  const podfile = readFileSync(path.join(project, 'ios/Podfile'), 'utf8');
  if (!/^\$RNFirebaseDisableSPM = true$/m.test(podfile)) {
    throw new Error('The Podfile takes Firebase as Swift packages: `pod install` would stop.');
  }
}

const execute = promisify(execFile);

async function expo(project, args, settings) {
  const env = { ...process.env, ...settings, CI: '1' };
  return execute('npx', ['expo', ...args], { cwd: project, env });
}

async function generate(folder, template, settings) {
  const project = path.join(folder, settings === everyService ? 'service' : 'repository');
  cpSync(root, project, {
    recursive: true,
    filter: (source) => !LEFT_OUT.includes(path.relative(root, source)),
  });
  symlinkSync(path.join(root, 'node_modules'), path.join(project, 'node_modules'));
  writeFileSync(path.join(project, 'google-services.json'), JSON.stringify(firebaseAndroid));
  writeFileSync(path.join(project, 'GoogleService-Info.plist'), firebaseIos);
  await expo(project, ['prebuild', '--no-install', '--template', template], settings);
  checkPermissions(project);
  checkPodfile(project);
}

/** Without settings, Expo's commands can read the configuration, but a build has to fail. */
async function checkMissingSettings() {
  await expo(root, ['config', '--json'], { EXPO_NO_DOTENV: '1' });
  const failure = await expo(root, ['config', '--json'], atTheService).catch(
    ({ stderr }) => stderr,
  );
  for (const name of ['EXPO_PUBLIC_OPERATOR', 'EXPO_PUBLIC_SOCKET']) {
    if (!String(failure).includes(`The setting ${name} is missing.`))
      throw new Error(`A build without its settings does not name ${name}.`);
  }
}

const folder = mkdtempSync(path.join(tmpdir(), 'prebuild-'));
try {
  await execute('npm', ['pack', TEMPLATE, '--pack-destination', folder, '--silent']);
  const template = path.join(
    folder,
    readdirSync(folder).find((name) => name.endsWith('.tgz')),
  );
  const trials = await Promise.allSettled([
    generate(folder, template, {}),
    generate(folder, template, everyService),
    checkMissingSettings(),
  ]);
  for (const { reason } of trials) if (reason) throw reason;
  console.log('✓ native projects');
} catch (error) {
  console.error(error.stdout ?? '', error.stderr ?? '', error.message);
  process.exitCode = 1;
} finally {
  rmSync(folder, { recursive: true, force: true });
}
