// The outside services have native kits that no test machine can load. A test that
// looks at what they were told mocks the capability itself.
jest.mock('@/platform/analytics', () => ({
  analytics: {
    logEvent: jest.fn(),
    setUserId: jest.fn(),
    setUserProperties: jest.fn(),
    setDefaultEventParameters: jest.fn(),
  },
}));
jest.mock('@/platform/attribution', () => ({
  attribution: { start: jest.fn(), track: jest.fn(), openedUrl: jest.fn(), setPushToken: jest.fn() },
}));
jest.mock('@/platform/messenger', () => {
  const done = () => jest.fn(async () => undefined);
  return {
    messenger: {
      setUserHash: done(),
      login: done(),
      updateUser: done(),
      logout: done(),
      open: done(),
      getUnreadCount: jest.fn(async () => 0),
      onUnreadCount: jest.fn(() => () => undefined),
      sendPushToken: done(),
      handlePendingPush: done(),
    },
  };
});
jest.mock('@/platform/push', () => ({
  push: {
    hasPermission: jest.fn(async () => true),
    getToken: jest.fn(async () => 'push-token'),
    onMessage: jest.fn(() => () => undefined),
    onOpened: jest.fn(() => () => undefined),
    getInitialMessage: jest.fn(async () => null),
  },
}));
