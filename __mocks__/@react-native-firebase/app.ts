// Simulates a build with `google-services.json`, which has a Firebase app.
export const getApps = () => [{ name: '[DEFAULT]' }];
