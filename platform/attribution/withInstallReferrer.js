const { withAppBuildGradle } = require('expo/config-plugins');

const LIBRARY = "implementation('com.android.installreferrer:installreferrer:2.2')";

// The attribution library looks for this one at run time. Without it no install is matched with
// the campaign that led to the store, and nothing says so.
module.exports = (config) =>
  withAppBuildGradle(config, (gradle) => {
    const { contents } = gradle.modResults;
    if (contents.includes(LIBRARY)) return gradle;
    const extended = contents.replace(/^dependencies \{$/m, `$&\n    ${LIBRARY}`);
    if (extended === contents) throw new Error('The app module lists no dependencies');
    gradle.modResults.contents = extended;
    return gradle;
  });
