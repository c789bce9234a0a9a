// Builds the app with the phone maker's toolchain and runs it: node scripts/phone.mjs android|ios
import { spawnSync } from 'node:child_process';
import { apiAddress, installPackages, localApi, run } from './setup.mjs';

const [platform, ...options] = process.argv.slice(2);

installPackages();
// Lets an Android phone reach the backend on this machine under `localhost`.
if (platform === 'android') {
  spawnSync('adb', ['reverse', `tcp:${localApi.port}`, `tcp:${localApi.port}`], {
    stdio: 'ignore',
  });
}
run('npx', ['expo', `run:${platform}`, ...options], {
  env: { ...process.env, EXPO_PUBLIC_API_URL: await apiAddress() },
});
