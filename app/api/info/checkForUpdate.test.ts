import { deviceInfo } from '@/app/core/config';
import { queryClient } from '@/app/core/queryClient';
import { apiRequest } from '@/app/core/request';
import { startBlockingAppUpdate } from '@/platform/storeUpdate';
import { showDialog } from '@/ui-kit';
import { checkForUpdate } from './checkForUpdate';

jest.mock('@/app/core/request', () => ({ apiRequest: jest.fn() }));
jest.mock('@/app/texts', () => ({ strings: (key: string) => key }));
jest.mock('@/platform/storeUpdate', () => ({ startBlockingAppUpdate: jest.fn(async () => true) }));
jest.mock('@/ui-kit', () => ({ showDialog: jest.fn() }));

const mockNewestVersion = (version: string, required: boolean) =>
  jest.mocked(apiRequest).mockResolvedValueOnce({ Info: { appVersion: { version, required } } });

beforeEach(() => {
  deviceInfo.version = '3.1.63';
  jest.clearAllMocks();
  queryClient.clear();
});
afterAll(() => queryClient.clear());

test.each([
  ['3.1.64', true, 1],
  ['3.1.64', false, 0],
  ['3.1.63', true, 0],
  ['3.1.9', true, 0],
  ['3.1.63-1', true, 0],
  ['v3.1.60', true, 0],
  ['latest', true, 0],
])('version %s, required %p: %d dialogs', async (version, required, dialogs) => {
  mockNewestVersion(version, required);
  await checkForUpdate();
  expect(showDialog).toHaveBeenCalledTimes(dialogs);
});

test('shows the update dialog again until the server no longer requires the update', async () => {
  const pressOk = () => jest.mocked(showDialog).mock.lastCall?.[0].buttons?.positive?.onPress?.();
  mockNewestVersion('3.2.0', true);
  await checkForUpdate();

  mockNewestVersion('3.2.0', true);
  await pressOk();
  expect(startBlockingAppUpdate).toHaveBeenCalledTimes(1);
  expect(showDialog).toHaveBeenCalledTimes(2);

  jest.mocked(apiRequest).mockRejectedValueOnce(new Error('No connection'));
  await pressOk();
  expect(showDialog).toHaveBeenCalledTimes(3);

  mockNewestVersion('3.2.0', false);
  await pressOk();
  expect(showDialog).toHaveBeenCalledTimes(3);
});
