import { act, renderHook } from '@testing-library/react-native';
import { resizeImage, UnreadablePicture } from '@/platform/images';
import { toast } from '@/ui-kit';
import { notifySessionChange } from '../session';
import { getFileInfo, useUploadFile } from '.';

jest.mock('@/app/texts', () => ({ strings: (key: string) => key }));
jest.mock('@/ui-kit', () => ({ toast: jest.fn() }));
jest.mock('@/platform/files', () => ({ readBytes: async () => new Uint8Array([1, 2, 3]) }));
jest.mock('@/platform/images', () => ({
  ...jest.requireActual('@/platform/images/unreadable'),
  resizeImage: jest.fn(async () => 'file:///small.jpg'),
}));

const fetchMock = jest.fn();
const signed = {
  data: { User: { getUploadObjectSignedUrl: { url: 'https://store/put', file_name: 'new.jpg' } } },
};
const answers = (...responses: [status: number, body: unknown][]) => {
  fetchMock.mockReset();
  for (const [status, body] of responses) {
    fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));
  }
};

beforeEach(() => {
  globalThis.fetch = fetchMock;
});

const setUp = () => renderHook(() => useUploadFile()).result;

test('a picture is stored as a JPEG under the name that the server gave', async () => {
  answers([200, signed], [200, '']);
  const hook = setUp();
  await act(async () => {
    await expect(hook.current.upload({ path: 'file:///a.png', folder: 'users' })).resolves.toBe('new.jpg');
  });
  const [[, asked], [address, put]] = fetchMock.mock.calls;
  expect(JSON.parse(asked.body).variables).toEqual({
    folder: 'users',
    file_type: 'image',
    file_extension: 'jpg',
  });
  expect([address, put.method, put.headers['Content-Type']]).toEqual([
    'https://store/put',
    'PUT',
    'image/jpeg',
  ]);
  expect(hook.current.isUploading).toBe(false);
});

test.each([
  ['the store refuses the file', [200, signed], [403, 'no']],
  ['the server gives no address', [200, { data: {} }]],
  ['the server refuses', [200, { errors: [{ message: 'no' }] }]],
] as [string, ...[number, unknown][]][])('fails when %s', async (_, ...responses) => {
  jest.spyOn(console, 'warn').mockImplementation();
  answers(...responses);
  const hook = setUp();
  await act(async () => {
    await expect(hook.current.upload({ path: 'file:///a.pdf', folder: 'deeds' })).rejects.toThrow();
  });
  expect(fetchMock).toHaveBeenCalledTimes(responses.length);
  expect(hook.current.isUploading).toBe(false);
});

test.each([
  ['of another kind', 'scan.heic'],
  ['that cannot be read', 'broken.jpg'],
])('a file %s is refused before anything is sent', async (_, path) => {
  answers();
  jest.mocked(resizeImage).mockRejectedValueOnce(new UnreadablePicture());
  const hook = setUp();
  await act(async () => {
    await expect(hook.current.upload({ path, folder: 'deeds' })).resolves.toBeUndefined();
  });
  jest.mocked(resizeImage).mockReset();
  expect(toast).toHaveBeenCalledWith({ type: 'error', body: 'file_format_error' });
  expect(fetchMock).not.toHaveBeenCalled();
});

test('a form that waits for a file does not wait for ever when the login ends', async () => {
  answers();
  fetchMock.mockReturnValueOnce(new Promise(() => undefined));
  const hook = setUp();
  await act(async () => {
    const uploaded = hook.current.upload({ path: 'file:///a.pdf', folder: 'deeds' });
    notifySessionChange();
    await expect(uploaded).resolves.toBeUndefined();
  });
});

test.each([
  ['photo.JPEG', undefined, 'jpg'],
  ['blob:http://localhost/1f#clip.mp4', undefined, 'mp4'],
  ['noname', 'application/pdf', 'pdf'],
  ['constructor', undefined, undefined],
  ['a.png', 'image/webp', undefined],
])('the kind of %s (%s) is %s', (name, mime, extension) => {
  expect(getFileInfo(name, mime)?.extension).toBe(extension);
});
