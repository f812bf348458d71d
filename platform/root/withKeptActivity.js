const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

// React Native lays out anew after each of them. Android would start the activity anew, and what
// was typed into an open form would be gone.
const FOLLOWED = ['fontScale', 'density', 'locale', 'layoutDirection'];

module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const changes = new Set([...$['android:configChanges'].split('|'), ...FOLLOWED]);
    $['android:configChanges'] = [...changes].join('|');
    return manifest;
  });
