// A build that has Firebase's own configuration file.
export const getApps = () => [{ name: '[DEFAULT]' }];
