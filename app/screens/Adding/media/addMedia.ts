import { captureException } from '@/app/core/crashReporting';
import { noop } from '@/app/core/helpers';
import {
  compressImageToUri,
  getFileInfo,
  MAX_IMAGE_SIDE_SIZE,
  refuseFile,
  refuseUnreadable,
} from '@/app/core/upload';
import { getFileName } from '@/app/domain';
import {
  addImages,
  addVideos,
  backgroundUpload,
  cancelBackgroundUpload,
  type Draft,
  deleteImage,
  deleteVideos,
  MAX_UPLOAD_IMAGE_SIZE,
  updateImage,
} from '@/app/state';
import { strings } from '@/app/texts';
import { uuid } from '@/platform/crypto';
import { toast } from '@/ui-kit';

// The page that something was picked on may be gone when it has been sent: a result counts for as
// long as the page's draft holds the file.
const photoAt = (draft: Draft, path: string) => draft.read().imgs.find(({ localPath }) => localPath === path);

// One after another: a phone has no room for thirty open pictures.
let shrinking: Promise<unknown> = Promise.resolve();

function shrink(draft: Draft, path: string) {
  const side = { maxWidth: MAX_IMAGE_SIDE_SIZE, maxHeight: MAX_IMAGE_SIDE_SIZE };
  const shrunk = shrinking.then(() => photoAt(draft, path) && compressImageToUri({ path, ...side }));
  shrinking = shrunk.catch(noop);
  return shrunk.catch(refuseUnreadable);
}

/** The copy that is sent, now in the photo's place; nothing when it cannot be read or is gone. */
async function replaceByShrunk(draft: Draft, path: string) {
  const localPath = await shrink(draft, path);
  const img = photoAt(draft, path);
  if (!img || !localPath) return undefined;
  draft.change(updateImage({ img, newImage: { ...img, localPath } }));
  return localPath;
}

async function sendPhoto(draft: Draft, picked: string, isSentAsTaken: boolean) {
  let path: string | undefined = picked;
  let name: string | undefined;
  try {
    if (!isSentAsTaken) path = await replaceByShrunk(draft, picked);
    const isWanted = () => Boolean(path && photoAt(draft, path));
    if (path) name = await backgroundUpload({ path, folder: 'props', isWanted });
  } catch (error) {
    captureException(error);
  }
  const img = photoAt(draft, path ?? picked);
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

/** Photos are in the draft from the start, in their order, and each is sent by itself. */
export function addPhotos(draft: Draft, picked: PickedPhoto[], { isSentAsTaken = false } = {}) {
  const photos = picked.filter(({ path }) => !photoAt(draft, path));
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
  for (const { localPath } of imgs) sendPhoto(draft, localPath, isSentAsTaken);
}

/** Goes on with what was on its way when the app was ended. */
export function sendCutOff(draft: Draft) {
  const { imgs, videos } = draft.read();
  for (const img of imgs) {
    if (!img.isCutOff || !img.localPath) continue;
    draft.change(updateImage({ img, newImage: { ...img, isCutOff: false } }));
    sendPhoto(draft, img.localPath, true);
  }
  const [{ isCutOff, localPath: path, mime = 'video/mp4' } = {}] = videos;
  if (isCutOff && path) addVideo(draft, { path, mime });
}

/** Takes the place of the video that the draft holds. */
export async function addVideo(draft: Draft, { path, mime }: { path: string; mime: string }) {
  if (getFileInfo(path, mime)?.graphqlType !== 'video') {
    refuseFile();
    return;
  }
  draft.change(addVideos({ videos: [{ id: uuid(), mime, localPath: path, isUploading: true }] }));
  // The same film may have been sent for an earlier listing.
  await cancelBackgroundUpload(path);
  const isWanted = () => draft.read().videos[0]?.localPath === path;
  const file = { path, folder: 'videos', mimeType: mime, isWanted } as const;
  const name = await backgroundUpload(file).catch(captureException);
  const [held] = draft.read().videos;
  if (!held || !isWanted()) return;
  const sent = { ...held, isUploading: false };
  draft.change(name ? addVideos({ videos: [{ ...sent, name: getFileName(name) }] }) : deleteVideos());
}

export async function removeVideo(draft: Draft) {
  const path = draft.read().videos[0]?.localPath;
  draft.change(deleteVideos());
  if (path) await cancelBackgroundUpload(path);
}
