const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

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
];

// Since Android 16, tablets ignore that the app is designed for portrait mode, unless it has this property.
const KEEP_PORTRAIT = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const changes = new Set([...activity.$['android:configChanges'].split('|'), ...HANDLED_CHANGES]);
    activity.$['android:configChanges'] = [...changes].join('|');
    activity.property = [{ $: { 'android:name': KEEP_PORTRAIT, 'android:value': 'true' } }];
    return manifest;
  });
