import { captureException } from '@/app/core/crashReporting';
import { noop } from '@/app/core/helpers';
import {
  compressImageToUri,
  getFileInfo,
  handleUnreadableImage,
  MAX_IMAGE_SIDE_SIZE,
  showUnsupportedFileToast,
} from '@/app/core/upload';
import { getFileName } from '@/app/domain';
import {
  addImages,
  addVideos,
  backgroundUpload,
  cancelBackgroundUpload,
  deleteImage,
  deleteVideos,
  type ListingDraft,
  MAX_UPLOAD_IMAGE_SIZE,
  updateImage,
} from '@/app/state';
import { strings } from '@/app/texts';
import { uuid } from '@/platform/crypto';
import { toast } from '@/ui-kit';

// Finds a photo of the draft by its path. Uploads continue after their screen has closed, so use a result
// only if the draft still contains the photo.
const findPhoto = (draft: ListingDraft, path: string) =>
  draft.read().imgs.find(({ localPath }) => localPath === path);

// Photos are resized one after another, because a phone doesn't have enough memory for 30 open pictures.
let resizeQueue: Promise<unknown> = Promise.resolve();

function resizePhoto(draft: ListingDraft, path: string) {
  const side = { maxWidth: MAX_IMAGE_SIDE_SIZE, maxHeight: MAX_IMAGE_SIDE_SIZE };
  const resized = resizeQueue.then(() => findPhoto(draft, path) && compressImageToUri({ path, ...side }));
  resizeQueue = resized.catch(noop);
  return resized.catch(handleUnreadableImage);
}

/**
 * Replaces a photo in the draft with a smaller copy, and returns the copy's path. Returns undefined if the
 * photo can't be read or was removed.
 */
async function replaceWithResized(draft: ListingDraft, path: string) {
  const localPath = await resizePhoto(draft, path);
  const img = findPhoto(draft, path);
  if (!img || !localPath) return undefined;
  draft.change(updateImage({ img, newImage: { ...img, localPath } }));
  return localPath;
}

async function sendPhoto(draft: ListingDraft, pickedPath: string, skipResizing: boolean) {
  let path: string | undefined = pickedPath;
  let name: string | undefined;
  try {
    if (!skipResizing) path = await replaceWithResized(draft, pickedPath);
    const isWanted = () => Boolean(path && findPhoto(draft, path));
    if (path) name = await backgroundUpload({ path, folder: 'props', isWanted });
  } catch (error) {
    captureException(error);
  }
  const img = findPhoto(draft, path ?? pickedPath);
  if (!img) return;
  draft.change(
    name ? updateImage({ img, newImage: { ...img, name, isUploading: false } }) : deleteImage({ img }),
  );
}

interface PickedPhoto {
  path: string;
  mime: string;
  height: number;
}

/** Adds all photos to the draft immediately, in the given order. Then uploads each of them separately. */
export function addAndUploadDraftPhotos(
  draft: ListingDraft,
  pickedPhotos: PickedPhoto[],
  { skipResizing = false } = {},
) {
  const photos = pickedPhotos.filter(({ path }) => !findPhoto(draft, path));
  if (draft.read().imgs.length + photos.length > MAX_UPLOAD_IMAGE_SIZE) {
    toast({ type: 'error', body: strings('please_choose_fewer_images') });
    return;
  }
  const imgs = photos.map(({ path: localPath, ...photo }) => ({
    ...photo,
    id: uuid(),
    localPath,
    isUploading: true,
  }));
  draft.change(addImages({ imgs }));
  for (const { localPath } of imgs) sendPhoto(draft, localPath, skipResizing);
}

/** Resumes uploads that were interrupted when the app ended. */
export function resumeInterruptedUploads(draft: ListingDraft) {
  const { imgs, videos } = draft.read();
  for (const img of imgs) {
    if (!img.isCutOff || !img.localPath) continue;
    draft.change(updateImage({ img, newImage: { ...img, isCutOff: false } }));
    sendPhoto(draft, img.localPath, false);
  }
  const [{ isCutOff, localPath: path, mime = 'video/mp4' } = {}] = videos;
  if (isCutOff && path) replaceAndUploadDraftVideo(draft, { path, mime });
}

export async function replaceAndUploadDraftVideo(
  draft: ListingDraft,
  { path, mime }: { path: string; mime: string },
) {
  if (getFileInfo(path, mime)?.graphqlType !== 'video') {
    showUnsupportedFileToast();
    return;
  }
  draft.change(addVideos({ videos: [{ id: uuid(), mime, localPath: path, isUploading: true }] }));
  // Cancel an earlier upload of the same file, which may have been for another listing.
  await cancelBackgroundUpload(path);
  const isWanted = () => draft.read().videos[0]?.localPath === path;
  const file = { path, folder: 'videos', mimeType: mime, isWanted } as const;
  const name = await backgroundUpload(file).catch(captureException);
  const [currentVideo] = draft.read().videos;
  if (!currentVideo || !isWanted()) return;
  const uploadedVideo = { ...currentVideo, isUploading: false };
  draft.change(
    name ? addVideos({ videos: [{ ...uploadedVideo, name: getFileName(name) }] }) : deleteVideos(),
  );
}

export async function removeVideoAndCancelUpload(draft: ListingDraft) {
  const path = draft.read().videos[0]?.localPath;
  draft.change(deleteVideos());
  if (path) await cancelBackgroundUpload(path);
}
