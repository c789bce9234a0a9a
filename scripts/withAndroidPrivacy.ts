import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';
import { overrule } from './overrule';

/** Everything that an app can store. None of it is copied: a new phone gets it from the server. */
const DOMAINS = ['root', 'file', 'database', 'sharedpref', 'external'].flatMap((domain) =>
  domain === 'external' ? [domain] : [domain, `device_${domain}`],
);
const nothing = DOMAINS.map((domain) => `<exclude domain="${domain}" path="."/>`).join('');

const rules = {
  // Up to Android 11.
  backup_rules: `<full-backup-content>${nothing}</full-backup-content>`,
  // From Android 12 on. Without these rules, data is copied to a new phone even if backups are off.
  extraction_rules:
    '<data-extraction-rules>' +
    `<cloud-backup>${nothing}</cloud-backup><device-transfer>${nothing}</device-transfer>` +
    '</data-extraction-rules>',
};

const withRuleFiles: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      for (const [name, rule] of Object.entries(rules)) {
        writeFileSync(path.join(folder, `${name}.xml`), `${rule}\n`);
      }
      return mod;
    },
  ]);

/** Keeps the app's data, and what the SDKs store beside it, out of backups and off new phones. */
export const withAndroidPrivacy: ConfigPlugin = (config) =>
  withAndroidManifest(withRuleFiles(config), (mod) => {
    for (const application of mod.modResults.manifest.application ?? []) {
      overrule(application, {
        'android:allowBackup': 'false',
        'android:dataExtractionRules': '@xml/extraction_rules',
        'android:fullBackupContent': '@xml/backup_rules',
      });
    }
    return mod;
  });
