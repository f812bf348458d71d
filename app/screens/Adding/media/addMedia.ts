import { captureException } from '@/app/core/crashReporting';
import { noop } from '@/app/core/helpers';
import { appStore } from '@/app/core/store';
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
  deleteImage,
  deleteVideos,
  MAX_UPLOAD_IMAGE_SIZE,
  updateImage,
} from '@/app/state';
import { strings } from '@/app/texts';
import { uuid } from '@/platform/crypto';
import { toast } from '@/ui-kit';

// The page that something was picked on may be gone when it has been sent, and so may the draft:
// a result counts only while the draft holds its file.
const draft = () => appStore.getState().newListing;
const photoAt = (path: string) => draft().imgs.find(({ localPath }) => localPath === path);

// One after another: a phone has no room for thirty open pictures.
let shrinking: Promise<unknown> = Promise.resolve();

function shrink(path: string) {
  const side = { maxWidth: MAX_IMAGE_SIDE_SIZE, maxHeight: MAX_IMAGE_SIDE_SIZE };
  const shrunk = shrinking.then(() => photoAt(path) && compressImageToUri({ path, ...side }));
  shrinking = shrunk.catch(noop);
  return shrunk.catch(refuseUnreadable);
}

/** The copy that is sent, now in the photo's place; nothing when it cannot be read or is gone. */
async function replaceByShrunk(path: string) {
  const localPath = await shrink(path);
  const img = photoAt(path);
  if (!img || !localPath) return undefined;
  appStore.dispatch(updateImage({ img, newImage: { ...img, localPath } }));
  return localPath;
}

async function sendPhoto(picked: string, isSentAsTaken: boolean) {
  const { dispatch } = appStore;
  let path: string | undefined = picked;
  let name: string | undefined;
  try {
    if (!isSentAsTaken) path = await replaceByShrunk(picked);
    if (path) name = await backgroundUpload({ path, folder: 'props' });
  } catch (error) {
    captureException(error);
  }
  const img = photoAt(path ?? picked);
  if (!img) return;
  dispatch(
    name ? updateImage({ img, newImage: { ...img, name, isUploading: false } }) : deleteImage({ img }),
  );
}

interface PickedPhoto {
  path: string;
  mime: string;
  height: number;
}

/** Photos are in the draft from the start, in their order, and each is sent by itself. */
export function addPhotos(picked: PickedPhoto[], { isSentAsTaken = false } = {}) {
  const photos = picked.filter(({ path }) => !photoAt(path));
  if (draft().imgs.length + photos.length > MAX_UPLOAD_IMAGE_SIZE) {
    toast({ type: 'error', body: strings('please_choose_fewer_images') });
    return;
  }
  const imgs = photos.map(({ path: localPath, ...photo }) => ({
    ...photo,
    id: uuid(),
    localPath,
    isUploading: true,
  }));
  appStore.dispatch(addImages({ imgs }));
  for (const { localPath } of imgs) sendPhoto(localPath, isSentAsTaken);
}

/** Takes the place of the video that the draft holds. */
export async function addVideo({ path, mime }: { path: string; mime: string }) {
  if (getFileInfo(path, mime)?.graphqlType !== 'video') {
    refuseFile();
    return;
  }
  const { dispatch } = appStore;
  dispatch(addVideos({ videos: [{ id: uuid(), mime, localPath: path, isUploading: true }] }));
  // The same film may have been sent for an earlier listing.
  await cancelBackgroundUpload(path);
  const name = await backgroundUpload({ path, folder: 'videos', mimeType: mime }).catch(captureException);
  const [held] = draft().videos;
  if (held?.localPath !== path) return;
  const sent = { ...held, isUploading: false };
  dispatch(name ? addVideos({ videos: [{ ...sent, name: getFileName(name) }] }) : deleteVideos());
}

export async function removeVideo() {
  const path = draft().videos[0]?.localPath;
  appStore.dispatch(deleteVideos());
  if (path) await cancelBackgroundUpload(path);
}
