const LINK = 'tarviksa://ad/1';

const mockStored = new Map<string, string>();
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockStored.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockStored.set(key, value),
  removeItem: async (key: string) => void mockStored.delete(key),
}));
let mockArrive = (_: { url: string }) => {};
jest.mock('react-native/Libraries/Linking/Linking', () => ({
  __esModule: true,
  default: {
    getInitialURL: async () => 'tarviksa://ad/1',
    addEventListener: (_: string, listener: typeof mockArrive) => {
      mockArrive = listener;
    },
  },
}));

function start() {
  let started = {} as typeof import('./startLink');
  jest.isolateModules(() => {
    started = require('./startLink');
  });
  return started;
}

it('opens the link that started the app once, whatever restarts follow', async () => {
  // The first start restarts for the reading direction before it has opened anything.
  await start().leaveStartLink();
  for (const opened of [LINK, null, null]) {
    const { getInitialUrl, leaveStartLink } = start();
    expect(await getInitialUrl()).toBe(opened);
    await leaveStartLink();
  }
});

it('opens the same link again in a new start', async () => {
  mockStored.clear();
  expect(await start().getInitialUrl()).toBe(LINK);
  expect(await start().getInitialUrl()).toBe(LINK);
});

it('opens a link that has arrived later not again after a restart', async () => {
  const { onUrl, leaveStartLink } = start();
  const listener = jest.fn();
  onUrl(listener);
  mockArrive({ url: LINK });
  expect(listener).toHaveBeenCalledWith(LINK);
  await leaveStartLink();
  expect(await start().getInitialUrl()).toBeNull();
});
