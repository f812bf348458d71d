const LINK = 'tarviksa://ad/1';

const mockStored = new Map<string, string>();
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockStored.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockStored.set(key, value),
  removeItem: async (key: string) => void mockStored.delete(key),
}));
let mockIncomingUrl = (_: { url: string }) => {};
jest.mock('react-native/Libraries/Linking/Linking', () => ({
  __esModule: true,
  default: {
    getInitialURL: async () => 'tarviksa://ad/1',
    addEventListener: (_: string, listener: typeof mockIncomingUrl) => {
      mockIncomingUrl = listener;
    },
  },
}));

function startApp() {
  let modules = {} as typeof import('./incomingLinks');
  jest.isolateModules(() => {
    modules = require('./incomingLinks');
  });
  return modules;
}

it('opens the link that started the app only once, even after restarts', async () => {
  // The first start restarts to apply the layout direction, before any link has been opened.
  await startApp().markLatestLinkAsHandled();
  for (const expected of [LINK, null, null]) {
    const { getUnhandledInitialUrl, markLatestLinkAsHandled } = startApp();
    expect(await getUnhandledInitialUrl()).toBe(expected);
    await markLatestLinkAsHandled();
  }
});

it('opens the same link again after a new start', async () => {
  mockStored.clear();
  expect(await startApp().getUnhandledInitialUrl()).toBe(LINK);
  expect(await startApp().getUnhandledInitialUrl()).toBe(LINK);
});

it('does not reopen a link after a restart if the link arrived while the app was open', async () => {
  const { onIncomingUrl, markLatestLinkAsHandled } = startApp();
  const listener = jest.fn();
  onIncomingUrl(listener);
  mockIncomingUrl({ url: LINK });
  expect(listener).toHaveBeenCalledWith(LINK);
  await markLatestLinkAsHandled();
  expect(await startApp().getUnhandledInitialUrl()).toBeNull();
});
