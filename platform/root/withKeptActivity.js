const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

// React Native follows them, or has no use for them. Android would start the activity anew, and what
// was typed into an open form would be gone.
const FOLLOWED = ['fontScale', 'fontWeightAdjustment', 'density', 'locale', 'layoutDirection'];

module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const changes = new Set([...$['android:configChanges'].split('|'), ...FOLLOWED]);
    $['android:configChanges'] = [...changes].join('|');
    return manifest;
  });
