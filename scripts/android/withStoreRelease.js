const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withGradleProperties,
} = require('expo/config-plugins');

const KEY_PROPERTIES = `
// Signs what goes to the store. Without it a release stays unsigned.
def uploadKey = ['storeFile', 'storePassword', 'keyAlias', 'keyPassword'].collectEntries {
    [it, findProperty("tarvik.upload.$it")]
}

`;
const SIGNING_CONFIG = `
        if (uploadKey.storeFile) {
            create('upload') {
                storeFile file(uploadKey.storeFile)
                storePassword uploadKey.storePassword
                keyAlias uploadKey.keyAlias
                keyPassword uploadKey.keyPassword
            }
        }`;

function replaceOrThrow(text, pattern, replacement) {
  const replaced = text.replace(pattern, replacement);
  if (replaced === text) throw new Error(`The app module has no ${pattern}`);
  return replaced;
}

// Signs releases with the upload key. The generated project would use the public debug key.
const withUploadKey = (config) =>
  withAppBuildGradle(config, (gradle) => {
    let { contents } = gradle.modResults;
    if (contents.includes(KEY_PROPERTIES)) return gradle;
    contents = replaceOrThrow(contents, /^android \{$/m, `${KEY_PROPERTIES.trim()}\n\n$&`);
    contents = replaceOrThrow(contents, /^ {4}signingConfigs \{$/m, `$&${SIGNING_CONFIG}`);
    contents = replaceOrThrow(
      contents,
      /(^ {8}release \{$[^}]*)signingConfig signingConfigs\.debug/m,
      "$1signingConfig = signingConfigs.findByName('upload')",
    );
    gradle.modResults.contents = contents;
    return gradle;
  });

const BUNDLE_TASK_SETTINGS = `
// Gradle looks at the code alone, but the bundle holds settings and the version as well.
tasks.withType(com.facebook.react.tasks.BundleHermesCTask).configureEach {
    outputs.upToDateWhen { false }
}
`;

const withUncachedBundle = (config) =>
  withAppBuildGradle(config, (gradle) => {
    if (!gradle.modResults.contents.includes(BUNDLE_TASK_SETTINGS))
      gradle.modResults.contents += BUNDLE_TASK_SETTINGS;
    return gradle;
  });

// Forbids unencrypted traffic in releases. Debug builds have their own manifest, which allows the local
// server.
const withEncryptedTraffic = (config) =>
  withAndroidManifest(config, (manifest) => {
    for (const { $ } of manifest.modResults.manifest.application ?? []) {
      $['android:usesCleartextTraffic'] = 'false';
    }
    return manifest;
  });

// With the default, Gradle can run out of memory while it checks the code of a release.
const withEnoughMemory = (config) =>
  withGradleProperties(config, (properties) => {
    const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;
    const value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    updateAndroidBuildProperty(properties.modResults, 'org.gradle.jvmargs', value);
    return properties;
  });

module.exports = (config) =>
  withEnoughMemory(withEncryptedTraffic(withUncachedBundle(withUploadKey(config))));
