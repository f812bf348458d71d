import { configureStore } from '@reduxjs/toolkit';
import { getAssetsAsync } from 'expo-media-library/legacy';
import { type appStore, setAppStore } from '@/app/core/store';
import { draftOf, emptyNewListing, newListingReducer } from '@/app/state';
import { backgroundUpload } from '@/app/state/backgroundUpload';
import { resizeImage, UnreadablePicture } from '@/platform/images';
import { photos } from '@/platform/photos';
import { toast } from '@/ui-kit';
import { addPhotos, addVideo, removeVideo, sendCutOff } from './addMedia';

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

const shrink = jest.mocked(resizeImage);
const send = jest.mocked(backgroundUpload);
const photo = (name: string) => ({ path: `file:///${name}.jpg`, mime: 'image/jpeg', height: 3000 });
const film = (name: string) => ({ path: `file:///${name}.mp4`, mime: 'video/mp4' });
const nextTurn = () => new Promise(setImmediate);
const draft = draftOf('request');
const media = () => {
  const { imgs, videos } = draft.read();
  const read = ({ name, isUploading }: (typeof imgs)[number]) => (isUploading ? 'sending' : name);
  return { imgs: imgs.map(read), videos: videos.map(read) };
};

/** Each upload ends when the test says so. */
function holdUploads() {
  const ends: { resolve: (name?: string) => void; reject: (error: Error) => void }[] = [];
  send.mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        ends.push({ resolve, reject });
      }),
  );
  return ends;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  setAppStore(configureStore({ reducer: { newListing: newListingReducer } }) as unknown as typeof appStore);
  shrink.mockImplementation(async ({ path }) => path.replace('.jpg', '-small.jpg'));
  send.mockImplementation(async ({ path }) => path.replace(/.*\//, ''));
});

it('keeps photos in the order of their choice, and leaves out what cannot be read or sent', async () => {
  shrink.mockRejectedValueOnce(new UnreadablePicture());
  send.mockRejectedValueOnce(new Error('403')).mockResolvedValueOnce(undefined);
  addPhotos(draft, ['broken', 'refused', 'unknown', 'one', 'two'].map(photo));
  expect(media().imgs).toHaveLength(5);
  await nextTurn();
  expect(media().imgs).toEqual(['one-small.jpg', 'two-small.jpg']);
  expect(toast).toHaveBeenCalledTimes(1);
});

it('counts what is still on its way among the thirty', async () => {
  holdUploads();
  addPhotos(
    draft,
    Array.from({ length: 29 }, (_, order) => photo(String(order))),
  );
  addPhotos(draft, ['a', 'b'].map(photo));
  expect(media().imgs).toHaveLength(29);
  addPhotos(draft, [photo('a')], { isSentAsTaken: true });
  expect(media().imgs).toHaveLength(30);
});

it('brings nothing into the draft that has followed', async () => {
  const ends = holdUploads();
  addPhotos(draft, [photo('sent')], { isSentAsTaken: true });
  addPhotos(draft, [photo('shrinking')]);
  draft.change(emptyNewListing());
  await nextTurn();
  ends[0]?.resolve('sent.jpg');
  await nextTurn();
  expect(media().imgs).toEqual([]);
  expect(send).toHaveBeenCalledTimes(1);
});

it('holds the last video, whatever becomes of the one before it', async () => {
  const ends = holdUploads();
  addVideo(draft, film('first'));
  await nextTurn();
  addVideo(draft, film('second'));
  addVideo(draft, { path: 'file:///film.mov', mime: 'video/quicktime' });
  await nextTurn();
  ends[0]?.reject(new Error('late'));
  await nextTurn();
  expect(media().videos).toEqual(['sending']);
  ends[1]?.resolve('tour.of.it.mp4');
  await nextTurn();
  expect(media().videos).toEqual(['tour.of.it']);
  await removeVideo(draft);
  expect(media().videos).toEqual([]);
});

it.each([
  ['MP4', ['sending']],
  ['mov', []],
  ['mkv', []],
])('of the films in an album, one that ends with %s leaves %j', async (extension, videos) => {
  holdUploads();
  const film = { uri: `file:///Movies/film.${extension}`, mediaType: 'video' };
  jest.mocked(getAssetsAsync).mockResolvedValue({ assets: [film] } as never);
  const [item] = await photos.getAlbumMedia('Movies', 'video', 1);
  addVideo(draft, { path: String(item?.image.uri), mime: String(item?.type) });
  expect(media().videos).toEqual(videos);
});

it('sends in the next start what the end of the app has cut off', async () => {
  const left = { isUploading: true, isCutOff: true };
  draft.set({
    imgs: [{ name: 'stored.jpg' }, { ...left, localPath: photo('hall').path }],
    videos: [{ ...left, localPath: film('tour').path }],
  });
  sendCutOff(draft);
  sendCutOff(draft);
  await nextTurn();
  expect(media()).toEqual({ imgs: ['stored.jpg', 'hall.jpg'], videos: ['tour'] });
  expect(send).toHaveBeenCalledTimes(2);
});
