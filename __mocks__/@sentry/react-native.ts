// Mocks the whole package, because the real package starts timers that keep Jest from exiting.
export const captureException = jest.fn();
export const init = jest.fn();
export const reactNativeTracingIntegration = jest.fn();
export const reactNavigationIntegration = jest.fn(() => ({ registerNavigationContainer: jest.fn() }));
export const setUser = jest.fn();
export const wrap = <Root>(root: Root) => root;
