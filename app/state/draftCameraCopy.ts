import { appConfig } from '@/app/core/config';
import { runWhenIdle } from '@/app/core/idle';
import { currentEntry, type RouteName } from '@/app/core/navigation';
import { createListParser, createObjectParser, type Parser, parseString } from '@/app/core/parsers';
import { defineStorageKey, getFromStorage, multiRemoveFromStorage, setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { uuid } from '@/platform/crypto';
import { deleteCachedMedia } from '@/platform/files';
import { photos } from '@/platform/photos';
import { type DraftFlow, getCurrentDraftAccessor, type ListingDraft } from './drafts';
import { addImages, addVideos, type DraftMediaItem, type NewListingState } from './newListing';

interface DraftCopy {
  userId?: number;
  flow: DraftFlow;
  draft: NewListingState;
  /** The screen that opened the camera. */
  page: { name: RouteName; params?: object };
  /**
   * Camera files that existed before the camera was opened. `restoreDraftAfterCamera` adds all newer camera
   * files to the draft.
   */
  files: string[];
}

const parseMediaList = createListParser(createObjectParser<DraftMediaItem>({}));
const copyKey = defineStorageKey<DraftCopy | null>(
  'draft_at_camera',
  createObjectParser<DraftCopy>({
    flow: parseString as Parser<DraftFlow>,
    draft: createObjectParser<NewListingState>({ imgs: parseMediaList, videos: parseMediaList }),
    page: createObjectParser<DraftCopy['page']>({ name: parseString as Parser<RouteName> }),
    files: createListParser(parseString),
  }),
  null,
);

const VIDEO_TYPE = 'video/mp4';
const currentUser = () => appStore.getState().auth.user?.user_id;

let isCameraOpen = false;

/**
 * Opens the camera and keeps a copy of the draft in storage until the camera returns. Android may end the app
 * while the camera is open, and the draft would be lost.
 */
export async function openCameraWithDraftBackup<Photo>(
  { flow, read }: ListingDraft,
  openCamera: () => Promise<Photo>,
): Promise<Photo> {
  const page = currentEntry() as DraftCopy['page'] | undefined;
  if (photos.usesFileDialog || !page) return openCamera();
  // Reject a second call while the camera is open. Android would cancel the second camera request
  // immediately, and the `finally` block would delete the stored draft that the first request still needs.
  if (isCameraOpen) throw new Error('The camera is already open');
  isCameraOpen = true;
  const { name, params } = page;
  const files = photos.getCachedCameraFiles();
  await setInStorage(copyKey, { userId: currentUser(), flow, draft: read(), page: { name, params }, files });
  try {
    return await openCamera();
  } finally {
    isCameraOpen = false;
    multiRemoveFromStorage([copyKey]);
  }
}

/**
 * Deletes media files of earlier app starts. Keeps them if Android ended the app while the camera was open,
 * because the stored copy of the draft needs them. Call this before `restoreDraftAfterCamera`, which deletes
 * that copy, and before the user can choose new files.
 */
export async function deleteLeftoverMedia() {
  if (await getFromStorage(copyKey)) return;
  // Wait until the app is idle: deleting files blocks the JavaScript thread.
  await new Promise<void>(runWhenIdle);
  await deleteCachedMedia();
}

// Marks a file whose upload stopped when the app ended. Such a file has no name on the server yet.
const markCutOff = (item: DraftMediaItem) => (item.name ? item : { ...item, isCutOff: true });

/**
 * Restores the draft if Android ended the app while the camera was open. Adds the new photo or video, and
 * returns the screen to reopen. Returns undefined while the signed-in user is unknown, for example after an
 * offline start, so call this again after sign-in.
 */
export async function restoreDraftAfterCamera(): Promise<DraftCopy['page'] | undefined> {
  isCameraOpen = false;
  if (appConfig.tokens.auth.current && !currentUser()) return undefined;
  const copy = await getFromStorage(copyKey);
  if (!copy) return undefined;
  await multiRemoveFromStorage([copyKey]);
  if (copy.userId !== currentUser()) return undefined;

  const draft = getCurrentDraftAccessor(copy.flow);
  // Restore only if the draft is empty. If Android closed the activity but not the app, the draft is still in
  // memory and its uploads continue.
  if (draft.isEmpty()) {
    const { imgs, videos } = copy.draft;
    draft.set({ ...copy.draft, imgs: imgs.map(markCutOff), videos: videos.map(markCutOff) });
  }
  const isNew = (path: string) => !copy.files.includes(path);
  const newFiles = photos
    .getCachedCameraFiles()
    .filter(isNew)
    .map((localPath) => {
      const mime = localPath.endsWith('.mp4') ? VIDEO_TYPE : 'image/jpeg';
      return markCutOff({ id: uuid(), localPath, mime, isUploading: true });
    });
  const videos = newFiles.filter(({ mime }) => mime === VIDEO_TYPE);
  if (videos.length) draft.change(addVideos({ videos }));
  draft.change(addImages({ imgs: newFiles.filter(({ mime }) => mime !== VIDEO_TYPE) }));
  return copy.page;
}
