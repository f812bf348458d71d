import { appConfig } from '@/app/core/config';
import { whenIdle } from '@/app/core/idle';
import { currentEntry, type RouteName } from '@/app/core/navigation';
import { aText, listOf, recordWith, type Shape } from '@/app/core/shapes';
import { getFromStorage, multiRemoveFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { uuid } from '@/platform/crypto';
import { deleteCachedMedia } from '@/platform/files';
import { photos } from '@/platform/photos';
import { type Draft, type DraftFlow, draftOf } from './drafts';
import { addImages, addVideos, type DraftMediaItem, type NewListingState } from './newListing';

interface Copy {
  userId?: number;
  flow: DraftFlow;
  draft: NewListingState;
  /** Where the camera was opened. */
  page: { name: RouteName; params?: object };
  /** What cameras had written before. */
  files: string[];
}

const aMediaList = listOf(recordWith<DraftMediaItem>({}));
const copyKey = storageKey<Copy | null>(
  'draft_at_camera',
  recordWith<Copy>({
    flow: aText as Shape<DraftFlow>,
    draft: recordWith<NewListingState>({ imgs: aMediaList, videos: aMediaList }),
    page: recordWith<Copy['page']>({ name: aText as Shape<RouteName> }),
    files: listOf(aText),
  }),
  null,
);

const FILM = 'video/mp4';
const currentUser = () => appStore.getState().auth.user?.user_id;

let isCameraOpen = false;

/**
 * Android may end the app while its camera is open, and the draft with it. Only for so long a copy
 * lies on the device.
 */
export async function withCopy<Taken>({ flow, read }: Draft, take: () => Promise<Taken>): Promise<Taken> {
  const page = currentEntry() as Copy['page'] | undefined;
  if (photos.usesFileDialog || !page) return take();
  // Android would answer a second press at once, as if its user had backed out, and the copy would go.
  if (isCameraOpen) throw new Error('The camera is open already');
  isCameraOpen = true;
  const { name, params } = page;
  const files = photos.writtenByCamera();
  await setInStorage(copyKey, { userId: currentUser(), flow, draft: read(), page: { name, params }, files });
  try {
    return await take();
  } finally {
    isCameraOpen = false;
    multiRemoveFromStorage([copyKey]);
  }
}

/**
 * Deletes the media files of earlier app starts, unless a draft that was left at the camera needs them. Call
 * it before `takeUpDraft`, which removes the record of that draft, and before the user can choose new files.
 */
export async function deleteOldMedia() {
  if (await getFromStorage(copyKey)) return;
  // Deleting blocks the JavaScript thread.
  await new Promise<void>(whenIdle);
  await deleteCachedMedia();
}

// A file without a stored name: its upload has ended with the app.
const cutOff = (item: DraftMediaItem) => (item.name ? item : { ...item, isCutOff: true });

/**
 * What was left at the camera, with the new photo or film, and the page that it belongs to: once, as
 * soon as it is known who has signed in. An offline start does not know it.
 */
export async function restoreDraftAfterCamera(): Promise<Copy['page'] | undefined> {
  isCameraOpen = false;
  if (appConfig.tokens.auth.current && !currentUser()) return undefined;
  const copy = await getFromStorage(copyKey);
  if (!copy) return undefined;
  await multiRemoveFromStorage([copyKey]);
  if (copy.userId !== currentUser()) return undefined;

  const draft = draftOf(copy.flow);
  // Android may have ended no more than the pages: then the draft and its uploads have gone on.
  if (draft.isEmpty()) {
    const { imgs, videos } = copy.draft;
    draft.set({ ...copy.draft, imgs: imgs.map(cutOff), videos: videos.map(cutOff) });
  }
  const isNew = (path: string) => !copy.files.includes(path);
  const taken = photos
    .writtenByCamera()
    .filter(isNew)
    .map((localPath) => {
      const mime = localPath.endsWith('.mp4') ? FILM : 'image/jpeg';
      return cutOff({ id: uuid(), localPath, mime, isUploading: true });
    });
  const videos = taken.filter(({ mime }) => mime === FILM);
  if (videos.length) draft.change(addVideos({ videos }));
  draft.change(addImages({ imgs: taken.filter(({ mime }) => mime !== FILM) }));
  return copy.page;
}
