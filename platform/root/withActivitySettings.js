const { AndroidConfig, withAndroidManifest, withAndroidStyles } = require('expo/config-plugins');

// System settings that can change without restarting the Android activity, which would lose unsaved input.
// React Native either handles these changes or doesn't need them. `density` and `colorMode` can differ between
// the displays of a foldable phone.
const HANDLED_CHANGES = [
  'fontScale',
  'fontWeightAdjustment',
  'density',
  'colorMode',
  'locale',
  'layoutDirection',
  // Changes when a Bluetooth keyboard connects or falls asleep.
  'navigation',
];

// Since Android 16, tablets ignore that the app is designed for portrait mode, unless it has this property.
const KEEP_PORTRAIT = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

// Since Android 15, a text starts a new line when the ink of its letters is too wide, and text inputs have
// higher lines if the device's language is Arabic. React Native measures without both: the last word of many
// Arabic texts would disappear, and a text input with several lines would hide the first ones.
const MEASURED_STYLES = [
  { item: 'android:textViewStyle', name: 'MeasuredText', parent: 'android:Widget.Material.TextView' },
  { item: 'editTextStyle', name: 'MeasuredInput', parent: 'Widget.AppCompat.EditText' },
];
const UNMEASURED = ['android:useBoundsForWidth', 'android:useLocalePreferredLineHeightForMinimum'];

// Some phones, such as those by Xiaomi, invert the colors of white apps in dark mode, unless the theme
// forbids it. Texts and pictures would then be hard to recognize.
const INVERTS_COLORS = 'android:forceDarkAllowed';

// Android's slider is only as high as its thumb, which is 18 dp. The slider package ignores a larger height,
// so that most touches would miss the slider.
const SLIDER = { name: 'TallSlider', parent: 'Widget.AppCompat.SeekBar' };
const SLIDER_PADDING = '6dp';

const withMeasuredLines = (config) =>
  withAndroidStyles(config, (styles) => {
    const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
    const add = (parent, name, value) =>
      assignStylesValue(styles.modResults, { add: true, parent, name, value });
    for (const { item, name, parent } of MEASURED_STYLES) {
      for (const attribute of UNMEASURED) add({ name, parent }, attribute, 'false');
      add(getAppThemeGroup(), item, `@style/${name}`);
    }
    for (const side of ['Top', 'Bottom']) add(SLIDER, `android:padding${side}`, SLIDER_PADDING);
    add(getAppThemeGroup(), INVERTS_COLORS, 'false');
    add(getAppThemeGroup(), 'seekBarStyle', `@style/${SLIDER.name}`);
    return styles;
  });

module.exports = (config) =>
  withAndroidManifest(withMeasuredLines(config), (manifest) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const changes = new Set([...activity.$['android:configChanges'].split('|'), ...HANDLED_CHANGES]);
    activity.$['android:configChanges'] = [...changes].join('|');
    activity.property = [{ $: { 'android:name': KEEP_PORTRAIT, 'android:value': 'true' } }];
    return manifest;
  });
