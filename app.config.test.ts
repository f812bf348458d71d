const configure = require('./app.config');

const own = {
  EXPO_PUBLIC_ALRAJHI_ACCOUNT: '1',
  EXPO_PUBLIC_ALRAJHI_IBAN: 'SA1',
  EXPO_PUBLIC_ALAHLI_ACCOUNT: '2',
  EXPO_PUBLIC_ALAHLI_IBAN: 'SA2',
  EXPO_PUBLIC_ALINMA_ACCOUNT: '3',
  EXPO_PUBLIC_ALINMA_IBAN: 'SA3',
  EXPO_PUBLIC_FIRM_TAX_NUMBER: '4',
  EXPO_PUBLIC_SUPPORT_EMAIL: 'help@example.com',
  EXPO_PUBLIC_REQUEST_CONSTANT: '5',
  EXPO_PUBLIC_PAYMENT_DOMAIN: 'pay.example.com',
  EXPO_PUBLIC_API_URL: 'https://api.example.com',
};

function build(environment: string, settings: Record<string, string>) {
  Object.assign(process.env, settings, { EXPO_PUBLIC_ENVIRONMENT: environment });
  return () => configure({ config: { version: '3.1.63' } }).android.versionCode;
}

test('a release is built with the firm’s own accounts and addresses alone', () => {
  expect(build('production', own)()).toBe(30163);
  for (const name of Object.keys(own)) {
    expect(build('production', { ...own, [name]: '' })).toThrow(
      new Error(`These release settings are missing: ${name}`),
    );
  }
  expect(build('development', { ...own, EXPO_PUBLIC_ALINMA_IBAN: '' })()).toBe(30163);
});
