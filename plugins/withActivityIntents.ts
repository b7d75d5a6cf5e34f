import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const ADDITIONS = [
  { tag: 'intent-class', anchor: /^import /, offset: 0, newSrc: 'import android.content.Intent' },
  {
    tag: 'restored-start',
    anchor: /super\.onCreate\(/,
    offset: 0,
    newSrc: `    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))`,
  },
  {
    tag: 'later-intents',
    anchor: /^class MainActivity/,
    offset: 1,
    newSrc: `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
];

/**
 * JavaScript finds the link or push that started the app in the activity's intent. Android hands the same one over again
 * when it has closed the app and the customer returns, and a later one to `onNewIntent`, which drops it while there is no
 * JavaScript to hear of it.
 */
const withActivityIntents: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    for (const addition of ADDITIONS) {
      const src = activity.modResults.contents;
      activity.modResults.contents = CodeGenerator.mergeContents({
        ...addition,
        src,
        comment: '//',
      }).contents;
    }
    return activity;
  });

export default withActivityIntents;
