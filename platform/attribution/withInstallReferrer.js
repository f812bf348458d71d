const { withAppBuildGradle } = require('expo/config-plugins');

const LIBRARY = "implementation('com.android.installreferrer:installreferrer:2.2')";

// Adds the install referrer library to the Android app. Adjust loads this library at run time. Without it,
// installs can't be matched with ad campaigns, and no error is reported.
module.exports = (config) =>
  withAppBuildGradle(config, (gradle) => {
    const { contents } = gradle.modResults;
    if (contents.includes(LIBRARY)) return gradle;
    const extended = contents.replace(/^dependencies \{$/m, `$&\n    ${LIBRARY}`);
    if (extended === contents) throw new Error('The app module lists no dependencies');
    gradle.modResults.contents = extended;
    return gradle;
  });
