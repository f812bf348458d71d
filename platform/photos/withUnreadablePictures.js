const { withMainActivity } = require('expo/config-plugins');

// `expo-image-picker` ends the app if its cropper can't read the chosen picture. Report a cancelled choice
// instead. 204 is the cropper's `CROP_IMAGE_ACTIVITY_RESULT_ERROR_CODE`.
const ON_ACTIVITY_RESULT = `
  override fun onActivityResult(requestCode: Int, resultCode: Int, data: android.content.Intent?) {
    super.onActivityResult(requestCode, if (resultCode == 204) RESULT_CANCELED else resultCode, data)
  }
`;

module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    if (contents.includes(ON_ACTIVITY_RESULT)) return activity;
    const extended = contents.replace(/^class MainActivity .*$/m, `$&${ON_ACTIVITY_RESULT}`);
    if (extended === contents) {
      throw new Error('The generated MainActivity has changed, so this plugin cannot edit it');
    }
    activity.modResults.contents = extended;
    return activity;
  });
