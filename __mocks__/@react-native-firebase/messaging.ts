const mockSubscription = () => jest.fn(() => () => undefined);

export const AuthorizationStatus = { AUTHORIZED: 1 };
export const getMessaging = () => ({});
export const hasPermission = jest.fn(async () => AuthorizationStatus.AUTHORIZED);
export const getToken = jest.fn(async () => 'push-token');
export const getInitialNotification = jest.fn(async () => null);
export const onMessage = mockSubscription();
export const onNotificationOpenedApp = mockSubscription();
