const { withMainActivity } = require('expo/config-plugins');

// Sets the name of the root component that Android starts. In the generated project, the name is "main".
module.exports = (config, name) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    const named = contents.replace(/(getMainComponentName\(\): String = )"\w+"/, `$1"${name}"`);
    if (!named.includes(`= "${name}"`))
      throw new Error('The generated MainActivity contains no getMainComponentName');
    activity.modResults.contents = named;
    return activity;
  });
