import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const IMPORT = 'import android.os.Bundle\n';
const CREATION = '    super.onCreate(null)\n  }\n';

/** Changes to the main activity, which React Native asks what started the app. */
const parts = [
  [IMPORT, `import android.content.Intent\n${IMPORT}`],
  [
    CREATION,
    `    // A link or push that has started the app is followed once, and not again at every return.
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      intent.data = null
      intent.replaceExtras(Bundle())
    }
${CREATION}
  // Where Android had ended the app but kept its place, a new link or push comes only this way.
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  ],
] as const;

/** Makes the app open the link or push that was tapped last, and each of them only once. */
export const withAndroidIntents: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    for (const [place, text] of parts) {
      const { contents } = mod.modResults;
      if (!contents.includes(place)) throw new Error(`The main activity has no place for: ${text}`);
      mod.modResults.contents = contents.replace(place, text);
    }
    return mod;
  });
