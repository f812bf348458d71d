const { withMainActivity } = require('expo/config-plugins');

// Android starts the root component by its name, and the generated project asks for "main".
module.exports = (config, name) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    const named = contents.replace(/(getMainComponentName\(\): String = )"\w+"/, `$1"${name}"`);
    if (!named.includes(`= "${name}"`)) throw new Error('The main activity names no root component');
    activity.modResults.contents = named;
    return activity;
  });
