import { configureStore } from '@reduxjs/toolkit';
import { getAssetsAsync } from 'expo-media-library/legacy';
import { type appStore, setAppStore } from '@/app/core/store';
import { emptyNewListing, getCurrentDraftAccessor, newListingReducer } from '@/app/state';
import { backgroundUpload } from '@/app/state/backgroundUpload';
import { resizeImage, UnreadablePicture } from '@/platform/images';
import { photos } from '@/platform/photos';
import { toast } from '@/ui-kit';
import {
  addAndUploadDraftPhotos,
  removeVideoAndCancelUpload,
  replaceAndUploadDraftVideo,
  resumeInterruptedUploads,
} from './addMedia';

jest.mock('@/ui-kit', () => ({ ...jest.requireActual('@/ui-kit'), toast: jest.fn() }));
jest.mock('expo-media-library/legacy', () => ({ getAssetsAsync: jest.fn() }));
jest.mock('@/platform/images', () => ({
  ...jest.requireActual('@/platform/images/unreadable'),
  resizeImage: jest.fn(),
}));
jest.mock('@/app/state/backgroundUpload', () => ({
  backgroundUpload: jest.fn(),
  cancelBackgroundUpload: jest.fn(async () => undefined),
}));

const resizeMock = jest.mocked(resizeImage);
const uploadMock = jest.mocked(backgroundUpload);
const photo = (name: string) => ({ path: `file:///${name}.jpg`, mime: 'image/jpeg', height: 3000 });
const video = (name: string) => ({ path: `file:///${name}.mp4`, mime: 'video/mp4' });
const nextTurn = () => new Promise(setImmediate);
const draft = getCurrentDraftAccessor('request');
const media = () => {
  const { imgs, videos } = draft.read();
  const read = ({ name, isUploading }: (typeof imgs)[number]) => (isUploading ? 'sending' : name);
  return { imgs: imgs.map(read), videos: videos.map(read) };
};

/** Keeps all uploads pending until the test ends them. */
function holdUploads() {
  const uploads: { resolve: (name?: string) => void; reject: (error: Error) => void }[] = [];
  uploadMock.mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        uploads.push({ resolve, reject });
      }),
  );
  return uploads;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  setAppStore(configureStore({ reducer: { newListing: newListingReducer } }) as unknown as typeof appStore);
  resizeMock.mockImplementation(async ({ path }) => path.replace('.jpg', '-small.jpg'));
  uploadMock.mockImplementation(async ({ path }) => path.replace(/.*\//, ''));
});

it('keeps photos in the selected order, and removes photos that cannot be read or uploaded', async () => {
  resizeMock.mockRejectedValueOnce(new UnreadablePicture());
  uploadMock.mockRejectedValueOnce(new Error('403')).mockResolvedValueOnce(undefined);
  addAndUploadDraftPhotos(draft, ['broken', 'refused', 'unknown', 'one', 'two'].map(photo));
  expect(media().imgs).toHaveLength(5);
  await nextTurn();
  expect(media().imgs).toEqual(['one-small.jpg', 'two-small.jpg']);
  expect(toast).toHaveBeenCalledTimes(1);
});

it('counts pending uploads toward the limit of 30 photos', async () => {
  holdUploads();
  addAndUploadDraftPhotos(
    draft,
    Array.from({ length: 29 }, (_, order) => photo(String(order))),
  );
  addAndUploadDraftPhotos(draft, ['a', 'b'].map(photo));
  expect(media().imgs).toHaveLength(29);
  addAndUploadDraftPhotos(draft, [photo('a')], { skipResizing: true });
  expect(media().imgs).toHaveLength(30);
});

it('adds no late uploads to the next draft', async () => {
  const uploads = holdUploads();
  addAndUploadDraftPhotos(draft, [photo('sent')], { skipResizing: true });
  addAndUploadDraftPhotos(draft, [photo('shrinking')]);
  draft.change(emptyNewListing());
  await nextTurn();
  uploads[0]?.resolve('sent.jpg');
  await nextTurn();
  expect(media().imgs).toEqual([]);
  expect(uploadMock).toHaveBeenCalledTimes(1);
});

it('keeps the last video, even if the upload of the previous one fails later', async () => {
  const uploads = holdUploads();
  replaceAndUploadDraftVideo(draft, video('first'));
  await nextTurn();
  replaceAndUploadDraftVideo(draft, video('second'));
  replaceAndUploadDraftVideo(draft, { path: 'file:///film.mov', mime: 'video/quicktime' });
  await nextTurn();
  uploads[0]?.reject(new Error('late'));
  await nextTurn();
  expect(media().videos).toEqual(['sending']);
  uploads[1]?.resolve('tour.of.it.mp4');
  await nextTurn();
  expect(media().videos).toEqual(['tour.of.it']);
  await removeVideoAndCancelUpload(draft);
  expect(media().videos).toEqual([]);
});

it.each([
  ['MP4', ['sending']],
  ['mov', []],
  ['mkv', []],
])('adds an album video with the extension %s as %j', async (extension, videos) => {
  holdUploads();
  const video = { uri: `file:///Movies/film.${extension}`, mediaType: 'video' };
  jest.mocked(getAssetsAsync).mockResolvedValue({ assets: [video] } as never);
  const [item] = await photos.getAlbumMedia('Movies', 'video', 1);
  replaceAndUploadDraftVideo(draft, { path: String(item?.image.uri), mime: String(item?.type) });
  expect(media().videos).toEqual(videos);
});

it('resumes uploads that were interrupted when the app ended', async () => {
  const interrupted = { isUploading: true, isCutOff: true };
  draft.set({
    imgs: [{ name: 'stored.jpg' }, { ...interrupted, localPath: photo('hall').path }],
    videos: [{ ...interrupted, localPath: video('tour').path }],
  });
  resumeInterruptedUploads(draft);
  resumeInterruptedUploads(draft);
  await nextTurn();
  expect(media()).toEqual({ imgs: ['stored.jpg', 'hall-small.jpg'], videos: ['tour'] });
  expect(uploadMock).toHaveBeenCalledTimes(2);
});
