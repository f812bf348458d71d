import { AppState } from 'react-native';
import { noop } from '@/app/core/helpers';
import { runWhenIdle } from '@/app/core/idle';
import { currentScreen, getStackRoutes, navigationRef } from '@/app/core/navigation';
import {
  createListParser,
  createNullableParser,
  createObjectParser,
  type Parser,
  parseNumber,
  parseString,
} from '@/app/core/parsers';
import { defineStorageKey, getFromStorage, multiRemoveFromStorage, setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { uuid } from '@/platform/crypto';
import { deleteCachedMedia } from '@/platform/files';
import { photos } from '@/platform/photos';
import { type DraftFlow, getCurrentDraftAccessor, getDraftFlow } from './drafts';
import { addImages, addVideos, type DraftMediaItem, emptyDraft, type NewListingState } from './newListing';

/** Older copies aren't restored: the user probably doesn't expect to continue there any more. */
const MAX_AGE = 3600000;

interface Step {
  name: string;
  params?: object;
}

interface DraftCopy {
  time: number;
  userId?: number;
  flow: DraftFlow;
  draft: NewListingState;
  /** The open screens of the form. The user left the last one. */
  steps: Step[];
  /**
   * Camera files that existed when the user left the app. `restoreDraft` adds all newer ones to the draft. Null if
   * the camera was open for something else, for example for a document.
   */
  files: string[] | null;
}

const parseMediaList = createListParser(createObjectParser<DraftMediaItem>({}));
const copyKey = defineStorageKey<DraftCopy | null>(
  'draft_at_camera',
  createObjectParser<DraftCopy>({
    time: parseNumber,
    flow: parseString as Parser<DraftFlow>,
    draft: createObjectParser<NewListingState>({ imgs: parseMediaList, videos: parseMediaList }),
    steps: createListParser(createObjectParser<Step>({ name: parseString })),
    files: createNullableParser(createListParser(parseString)),
  }),
  null,
);

const VIDEO_TYPE = 'video/mp4';
const currentUser = () => appStore.getState().auth.user?.user_id;

const screensWithCamera = ['UploadImagesScreen', 'EditListingScreen'];

/** Returns the open form, also if other screens cover it. */
function findOpenForm(files: DraftCopy['files']) {
  const routes = getStackRoutes();
  const flow = routes.map(getDraftFlow).findLast(Boolean);
  if (!flow) return undefined;
  const steps = routes.filter((route) => getDraftFlow(route) === flow);
  const draft = getCurrentDraftAccessor(flow).read();
  // A covered form without input belongs to a published listing, for example while the user pays its fee.
  if (draft === emptyDraft && steps.at(-1) !== routes.at(-1)) return undefined;
  return { flow, draft, files, steps: steps.map(({ name, params }) => ({ name, params })) };
}

const storeCopy = (form: Omit<DraftCopy, 'time' | 'userId'>) =>
  // The user is the owner of the drafts, even if their session has expired.
  setInStorage(copyKey, { ...form, time: Date.now(), userId: appStore.getState().newListing.userId });

let stopRenewingCopy: () => void = noop;

/**
 * While the app is in the background, keeps a copy of the open form for a listing in storage. Android may end
 * the app there, for example while the camera is open, or after a minute if the user allowed the location "only
 * this time". Returns a cleanup function for when the screens close. Only the draft in the copy is still updated
 * after that, until the next call.
 */
export function storeFormInBackground() {
  if (photos.usesFileDialog) return undefined;
  let isAway = false;
  let files: DraftCopy['files'] = null;
  let form: ReturnType<typeof findOpenForm>;
  function storeOrDeleteCopy() {
    // Without this check, the copy of an earlier app start would be deleted before `restoreDraft` has read it.
    const hasStoredCopy = Boolean(form);
    form = isAway ? findOpenForm(files) : undefined;
    if (form) storeCopy(form);
    else if (hasStoredCopy) multiRemoveFromStorage([copyKey]);
  }
  const subscription = AppState.addEventListener('change', (state) => {
    isAway = state === 'background';
    files = isAway && screensWithCamera.includes(currentScreen()) ? photos.getCachedCameraFiles() : null;
    storeOrDeleteCopy();
  });
  // A late response may open the next step, or close the form.
  const unsubscribe = navigationRef.addListener('state', () => isAway && storeOrDeleteCopy());
  // Uploads continue in the background, even if the user has swiped the app away and its screens are closed.
  // Without their results, the next app start would send all files again.
  stopRenewingCopy();
  stopRenewingCopy = appStore.subscribe(() => {
    const draft = form && getCurrentDraftAccessor(form.flow).read();
    // The form for a published listing empties its draft when it closes.
    if (!form || !draft || draft === form.draft || draft === emptyDraft) return;
    form = { ...form, draft };
    storeCopy(form);
  });
  return () => {
    subscription.remove();
    unsubscribe();
  };
}

/**
 * Deletes media files of earlier app starts, unless a stored copy of a draft needs them. Call this before
 * `restoreDraft`, which deletes that copy, and before the user can choose new files.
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
 * Restores the draft if Android ended the app in the background. Adds photos and videos that the camera has
 * stored since, and returns the screens to reopen. Does nothing while nobody is signed in, for example after an
 * offline start or when the session has expired, so call this again after sign-in.
 */
export async function restoreDraft(): Promise<Step[]> {
  const userId = currentUser();
  const copy = await getFromStorage(copyKey);
  if (!copy) return [];
  const isOutdated = Date.now() - copy.time > MAX_AGE;
  if (copy.userId && !userId && !isOutdated) return [];
  await multiRemoveFromStorage([copyKey]);
  if (copy.userId !== currentUser() || isOutdated || copy.draft.sent?.isPublished) return [];
  // If the edit form can't reopen now, it has to start with the listing's current values later.
  if (copy.flow.startsWith('edit-') && currentScreen() !== 'MapScreen') return [];

  const draft = getCurrentDraftAccessor(copy.flow);
  // Restore only if the draft is empty. If Android closed the activity but not the app, the draft is still in
  // memory and its uploads continue.
  if (draft.isEmpty()) {
    const { imgs, videos } = copy.draft;
    draft.set({ ...copy.draft, imgs: imgs.map(markCutOff), videos: videos.map(markCutOff) });
  }
  const isNew = (path: string) => copy.files && !copy.files.includes(path);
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
  return copy.steps;
}
