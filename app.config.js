// The store takes an update only with a higher number than the last one's.
module.exports = ({ config }) => {
  const [major, minor, patch] = config.version.split('.').map(Number);
  return { ...config, android: { ...config.android, versionCode: major * 10000 + minor * 100 + patch } };
};
