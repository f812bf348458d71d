const { parseProjectEnv } = require('@expo/env');

const isForBrowserOnly = process.argv.includes('web') && !process.argv.includes('android');

// Settings that a release must define. Their defaults only work with the sample data: customers would see
// the wrong bank accounts, and the app couldn't reach the real server.
const needed = [
  ...['ALRAJHI', 'ALAHLI', 'ALINMA'].flatMap((bank) => [`${bank}_ACCOUNT`, `${bank}_IBAN`]),
  'FIRM_TAX_NUMBER',
  'SUPPORT_EMAIL',
  'REQUEST_CONSTANT',
  'PAYMENT_DOMAIN',
  // In a browser, the client can use the server that it was loaded from.
  ...(isForBrowserOnly ? [] : ['API_URL']),
].map((name) => `EXPO_PUBLIC_${name}`);

function checkRelease() {
  // Read the release's `.env` files here, because some commands haven't read them yet.
  const { env } = parseProjectEnv(__dirname, { mode: 'production', silent: true });
  const settings = { ...env, ...process.env };
  const missing = needed.filter((name) => !settings[name]?.trim());
  if (missing.length) throw new Error(`These release settings are missing: ${missing.join(', ')}`);
}

module.exports = ({ config }) => {
  if (process.env.EXPO_PUBLIC_ENVIRONMENT === 'production') checkRelease();
  // The store only accepts an update with a higher version code.
  const [major, minor, patch] = config.version.split('.').map(Number);
  return { ...config, android: { ...config.android, versionCode: major * 10000 + minor * 100 + patch } };
};
