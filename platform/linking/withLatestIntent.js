const { withMainActivity } = require('expo/config-plugins');

// React Native and Firebase ask the activity for the link or message that has opened the app. Whoever
// comes back to the app gets an activity with the intent of an earlier start, which has long been opened.
// If a link or message brings them back, it follows before any of our code runs.
const RETURNED = `    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent())
`;
const LATEST = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    if (contents.includes(LATEST)) return activity;
    const extended = contents
      .replace(/^import android\.os\.Bundle$/m, 'import android.content.Intent\n$&')
      .replace(/^class MainActivity .*$/m, `$&${LATEST}`)
      .replace(/^ *super\.onCreate\(null\)$/m, `${RETURNED}$&`);
    if (!extended.includes(LATEST) || !extended.includes(RETURNED)) {
      throw new Error('The main activity is not made as expected');
    }
    activity.modResults.contents = extended;
    return activity;
  });
