const { parseProjectEnv } = require('@expo/env');

const isForBrowserOnly = process.argv.includes('web') && !process.argv.includes('android');

// The defaults of these settings only work with the sample data. A release with them would show its
// customers the wrong bank accounts, and could not talk to the real server.
const needed = [
  ...['ALRAJHI', 'ALAHLI', 'ALINMA'].flatMap((bank) => [`${bank}_ACCOUNT`, `${bank}_IBAN`]),
  'FIRM_TAX_NUMBER',
  'SUPPORT_EMAIL',
  'REQUEST_CONSTANT',
  'PAYMENT_DOMAIN',
  // In a browser the client can use the server that the page came from.
  ...(isForBrowserOnly ? [] : ['API_URL']),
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
