const { withMainActivity } = require('expo/config-plugins');

// On Android 12 and 13, the splash screen could cover the app for good, or end the app, if the user left the
// app before it had drawn anything and then returned. This happens only if the app has an exit listener,
// which `expo-splash-screen` sets. Without it, the system fades out the splash screen by itself.
const CLEAR_EXIT_LISTENER = `
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }`;

module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    if (contents.includes(CLEAR_EXIT_LISTENER)) return activity;
    const extended = contents.replace(/^ *super\.onCreate\(null\)$/m, `$&${CLEAR_EXIT_LISTENER}`);
    if (extended === contents) {
      throw new Error('The generated MainActivity has changed, so this plugin cannot edit it');
    }
    activity.modResults.contents = extended;
    return activity;
  });
