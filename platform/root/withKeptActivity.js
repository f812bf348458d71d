const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

// System settings that can change without restarting the Android activity, which would lose unsaved input.
// React Native either handles these changes or doesn't need them.
const HANDLED_CHANGES = ['fontScale', 'fontWeightAdjustment', 'density', 'locale', 'layoutDirection'];

module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const changes = new Set([...$['android:configChanges'].split('|'), ...HANDLED_CHANGES]);
    $['android:configChanges'] = [...changes].join('|');
    return manifest;
  });
