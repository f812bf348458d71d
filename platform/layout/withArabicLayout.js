const { withMainApplication } = require('expo/config-plugins');

// The app starts in Arabic until the user chooses English. Without a stored direction, React Native lays out
// the very first start from left to right, whatever the language of the device, and the app would have to
// restart.
const START_RIGHT_TO_LEFT = `    val direction = getSharedPreferences("com.facebook.react.modules.i18nmanager.I18nUtil", MODE_PRIVATE)
    if (!direction.contains("RCTI18nUtil_forceRTL")) {
      I18nUtil.instance.forceRTL(this, true)
      I18nUtil.instance.swapLeftAndRightInRTL(this, false)
    }
`;

module.exports = (config) =>
  withMainApplication(config, (application) => {
    const { contents } = application.modResults;
    if (contents.includes(START_RIGHT_TO_LEFT)) return application;
    const extended = contents
      .replace(
        /^import com\.facebook\.react\.ReactHost$/m,
        '$&\nimport com.facebook.react.modules.i18nmanager.I18nUtil',
      )
      .replace(/^ *loadReactNative\(this\)$/m, `${START_RIGHT_TO_LEFT}$&`);
    if (!extended.includes(START_RIGHT_TO_LEFT) || !extended.includes('i18nmanager.I18nUtil\n')) {
      throw new Error('The generated MainApplication has changed, so this plugin cannot edit it');
    }
    application.modResults.contents = extended;
    return application;
  });
