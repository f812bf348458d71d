const { withAndroidManifest, withAppBuildGradle } = require('expo/config-plugins');

const KEY = `
// Signs what goes to the store. Without it a release stays unsigned.
def uploadKey = ['storeFile', 'storePassword', 'keyAlias', 'keyPassword'].collectEntries {
    [it, findProperty("tarvik.upload.$it")]
}

`;
const CONFIG = `
        if (uploadKey.storeFile) {
            create('upload') {
                storeFile file(uploadKey.storeFile)
                storePassword uploadKey.storePassword
                keyAlias uploadKey.keyAlias
                keyPassword uploadKey.keyPassword
            }
        }`;

function replace(text, pattern, replacement) {
  const replaced = text.replace(pattern, replacement);
  if (replaced === text) throw new Error(`The app module has no ${pattern}`);
  return replaced;
}

// The generated project signs its releases with the key that everybody has.
const withUploadKey = (config) =>
  withAppBuildGradle(config, (gradle) => {
    let { contents } = gradle.modResults;
    if (contents.includes(KEY)) return gradle;
    contents = replace(contents, /^android \{$/m, `${KEY.trim()}\n\n$&`);
    contents = replace(contents, /^ {4}signingConfigs \{$/m, `$&${CONFIG}`);
    contents = replace(
      contents,
      /(^ {8}release \{$[^}]*)signingConfig signingConfigs\.debug/m,
      "$1signingConfig = signingConfigs.findByName('upload')",
    );
    gradle.modResults.contents = contents;
    return gradle;
  });

const BUNDLE = `
// Gradle looks at the code alone, but the bundle holds settings and the version as well.
tasks.withType(com.facebook.react.tasks.BundleHermesCTask).configureEach {
    outputs.upToDateWhen { false }
}
`;

const withNewBundle = (config) =>
  withAppBuildGradle(config, (gradle) => {
    if (!gradle.modResults.contents.includes(BUNDLE)) gradle.modResults.contents += BUNDLE;
    return gradle;
  });

// Debug builds have a manifest of their own, which allows the local server.
const withEncryptedTraffic = (config) =>
  withAndroidManifest(config, (manifest) => {
    for (const { $ } of manifest.modResults.manifest.application ?? []) {
      $['android:usesCleartextTraffic'] = 'false';
    }
    return manifest;
  });

module.exports = (config) => withEncryptedTraffic(withNewBundle(withUploadKey(config)));
