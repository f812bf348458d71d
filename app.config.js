const { parseProjectEnv } = require('@expo/env');

// Without these a release would show its customers the sample data's: bank accounts for copying, too.
const needed = [
  ...['ALRAJHI', 'ALAHLI', 'ALINMA'].flatMap((bank) => [`${bank}_ACCOUNT`, `${bank}_IBAN`]),
  'FIRM_TAX_NUMBER',
  'SUPPORT_EMAIL',
].map((name) => `EXPO_PUBLIC_${name}`);

function checkRelease() {
  // Some commands come here before they have read the .env files that the release will be built with.
  const { env } = parseProjectEnv(__dirname, { mode: 'production', silent: true });
  const settings = { ...env, ...process.env };
  const missing = needed.filter((name) => !settings[name]?.trim());
  if (missing.length) throw new Error(`This release lacks ${missing.join(', ')}`);
}

module.exports = ({ config }) => {
  if (process.env.EXPO_PUBLIC_ENVIRONMENT === 'production') checkRelease();
  // The store takes an update only with a higher number than the last one's.
  const [major, minor, patch] = config.version.split('.').map(Number);
  return { ...config, android: { ...config.android, versionCode: major * 10000 + minor * 100 + patch } };
};
