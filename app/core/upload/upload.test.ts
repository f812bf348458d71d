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
const signedUrlResponse = {
  data: { User: { getUploadObjectSignedUrl: { url: 'https://store/put', file_name: 'new.jpg' } } },
};
const mockResponses = (...responses: [status: number, body: unknown][]) => {
  fetchMock.mockReset();
  for (const [status, body] of responses) {
    fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));
  }
};

beforeEach(() => {
  globalThis.fetch = fetchMock;
});

const setUp = () => renderHook(() => useUploadFile()).result;

test('uploads a photo as JPEG and returns the file name from the server', async () => {
  mockResponses([200, signedUrlResponse], [200, '']);
  const hook = setUp();
  await act(async () => {
    await expect(hook.current.upload({ path: 'file:///a.png', folder: 'users' })).resolves.toBe('new.jpg');
  });
  const [[, urlRequest], [uploadUrl, uploadRequest]] = fetchMock.mock.calls;
  expect(JSON.parse(urlRequest.body).variables).toEqual({
    folder: 'users',
    file_type: 'image',
    file_extension: 'jpg',
  });
  expect([uploadUrl, uploadRequest.method, uploadRequest.headers['Content-Type']]).toEqual([
    'https://store/put',
    'PUT',
    'image/jpeg',
  ]);
  expect(hook.current.isUploading).toBe(false);
});

test.each([
  ['the file storage rejects the file', [200, signedUrlResponse], [403, 'no']],
  ['the server returns no upload URL', [200, { data: {} }]],
  ['the server returns an error', [200, { errors: [{ message: 'no' }] }]],
] as [string, ...[number, unknown][]][])('fails when %s', async (_, ...responses) => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockResponses(...responses);
  const hook = setUp();
  await act(async () => {
    await expect(hook.current.upload({ path: 'file:///a.pdf', folder: 'deeds' })).rejects.toThrow();
  });
  expect(fetchMock).toHaveBeenCalledTimes(responses.length);
  expect(hook.current.isUploading).toBe(false);
});

test.each([
  ['of an unsupported type', 'scan.heic'],
  ['that is unreadable', 'broken.jpg'],
])('rejects a file %s without sending a request', async (_, path) => {
  mockResponses();
  jest.mocked(resizeImage).mockRejectedValueOnce(new UnreadablePicture());
  const hook = setUp();
  await act(async () => {
    await expect(hook.current.upload({ path, folder: 'deeds' })).resolves.toBeUndefined();
  });
  jest.mocked(resizeImage).mockReset();
  expect(toast).toHaveBeenCalledWith({ type: 'error', body: 'file_format_error' });
  expect(fetchMock).not.toHaveBeenCalled();
});

test('stops waiting for an upload when the session ends', async () => {
  mockResponses();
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
])('the extension for %s with MIME type %s is %s', (name, mime, extension) => {
  expect(getFileInfo(name, mime)?.extension).toBe(extension);
});
