const { withMainActivity } = require('expo/config-plugins');

// Clears the activity's intent when the user returns to the app. React Native and Firebase read the link or
// message that opened the app from this intent, which may still be that of an earlier start. If a new link or
// message brings the user back, `onNewIntent` sets it before any of our code runs.
const CLEAR_OLD_INTENT = `    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent())
`;
const ON_NEW_INTENT = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    if (contents.includes(ON_NEW_INTENT)) return activity;
    const extended = contents
      .replace(/^import android\.os\.Bundle$/m, 'import android.content.Intent\n$&')
      .replace(/^class MainActivity .*$/m, `$&${ON_NEW_INTENT}`)
      .replace(/^ *super\.onCreate\(null\)$/m, `${CLEAR_OLD_INTENT}$&`);
    if (!extended.includes(ON_NEW_INTENT) || !extended.includes(CLEAR_OLD_INTENT)) {
      throw new Error('The generated MainActivity has changed, so this plugin cannot edit it');
    }
    activity.modResults.contents = extended;
    return activity;
  });
