import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { setExpiredUserAndNotify } from '@/app/core/session';
import { type AppStore, appStore, setAppStore } from '@/app/core/store';
import { useUploadFile } from '@/app/core/upload';
import type { User } from '@/app/domain';
import { authReducer, login } from '@/app/state';
import { SingleImagePicker, toast } from '@/ui-kit';
import { UploadSingleImage } from './UploadSingleImage';

jest.mock('@/app/core/upload', () => ({ useUploadFile: jest.fn() }));
jest.mock('@/ui-kit', () => ({ SingleImagePicker: jest.fn(() => null), toast: jest.fn() }));
jest.mock('@/app/texts', () => ({ strings: (key: string) => key }));

const shown = () => jest.mocked(SingleImagePicker).mock.lastCall?.[0];

async function choose(upload: () => Promise<string | undefined>, currentUri?: string) {
  jest.mocked(useUploadFile).mockReturnValue({ upload, isUploading: false });
  const onChange = jest.fn();
  render(<UploadSingleImage folder="deeds" currentUri={currentUri} onChange={onChange} />);
  await act(async () => shown()?.onFileChoosen?.('file:///deed.jpg', 'image/jpeg'));
  await waitFor(() => expect(shown()?.indeterminateLoading).toBe(false));
  screen.unmount();
  return onChange;
}

test.each([
  // `upload` already shows why a file was refused, so the field shows no error.
  ['refused', async () => undefined, undefined],
  ['failed', () => Promise.reject(new Error('offline')), 'error_something_wrong'],
])('a %s upload keeps the previous file and reports no file name', async (_, upload, body) => {
  for (const previousUri of ['', 'https://store/former.jpg']) {
    const onChange = await choose(upload, previousUri);
    expect(onChange).not.toHaveBeenCalled();
    expect(shown()?.imageUri).toBe(previousUri);
  }
  expect(jest.mocked(toast).mock.lastCall?.[0]?.body).toBe(body);
});

test('the field reports the name of an uploaded file and keeps showing the file', async () => {
  const onChange = await choose(async () => 'stored.jpg');
  expect(onChange.mock.calls).toEqual([['stored.jpg']]);
  expect(shown()?.imageUri).toBe('file:///deed.jpg');
});

test('the field reports an upload as soon as a picture is chosen, so that the form can wait', async () => {
  jest
    .mocked(useUploadFile)
    .mockReturnValue({ upload: jest.fn(async () => 'stored.jpg'), isUploading: false });
  const onUpload = jest.fn();
  render(<UploadSingleImage folder="deeds" onUpload={onUpload} />);
  let finish = () => {};
  const pictureResized = new Promise<void>((resolve) => (finish = resolve));
  const fileChosen = pictureResized.then(() => shown()?.onFileChoosen?.('file:///deed.jpg', 'image/jpeg'));
  await act(async () => shown()?.onPreparing?.(fileChosen));
  expect(shown()?.indeterminateLoading).toBe(true);
  const [[reportedUpload]] = onUpload.mock.calls;
  await act(async () => finish());
  expect(await reportedUpload).toBe('stored.jpg');
  expect(shown()?.indeterminateLoading).toBe(false);
});

test('a field that is shown again waits for its pending upload', async () => {
  jest.mocked(useUploadFile).mockReturnValue({ upload: jest.fn(), isUploading: false });
  let finish = () => {};
  const unfinished = new Promise<void>((resolve) => (finish = resolve));
  render(<UploadSingleImage folder="crm_updates" pendingUpload={unfinished} />);
  expect(shown()?.indeterminateLoading).toBe(true);
  await act(async () => finish());
  expect(shown()?.indeterminateLoading).toBe(false);
});

test('a file that is chosen after the session has expired is uploaded after the next sign-in', async () => {
  setAppStore(configureStore({ reducer: { auth: authReducer } }) as unknown as AppStore);
  setExpiredUserAndNotify(3);
  const upload = jest.fn(async () => 'stored.jpg');
  jest.mocked(useUploadFile).mockReturnValue({ upload, isUploading: false });
  const onChange = jest.fn();
  render(<UploadSingleImage folder="deeds" onChange={onChange} />);
  await act(async () => shown()?.onFileChoosen?.('file:///deed.jpg', 'image/jpeg'));
  expect(upload).not.toHaveBeenCalled();
  await act(async () => appStore.dispatch(login({ token: 'new', user: { user_id: 3 } as User })));
  expect(onChange.mock.calls).toEqual([['stored.jpg']]);
});
