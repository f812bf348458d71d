import { useEffect, useState } from 'react';
import { noop } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import {
  requestCameraPermissions,
  requestImagePermissions,
  requestVideoPermissions,
} from '@/app/core/permissions';
import { handleUnreadableImage } from '@/app/core/upload';
import { type ListingDraft, MAX_DURATION } from '@/app/state';
import { strings } from '@/app/texts';
import { type AlbumItem, photos } from '@/platform/photos';
import { toast } from '@/ui-kit';
import { useListingDraftAccessor } from '../useListingDraft';
import { addAndUploadDraftPhotos, replaceAndUploadDraftVideo, resumeInterruptedUploads } from './addMedia';

export type SetImageGeoLocation = (place: { lat: number; lng: number }) => void;

const showTooLongError = () => toast({ body: strings('alert_max_duration', { number: MAX_DURATION }) });

function addPickedMedia(draft: ListingDraft, items: AlbumItem[]) {
  const [firstItem] = items;
  if (!firstItem) return;
  const { uri: path, playableDuration } = firstItem.image;
  if ((playableDuration ?? 0) > MAX_DURATION) showTooLongError();
  else if (firstItem.type.startsWith('video/'))
    replaceAndUploadDraftVideo(draft, { path, mime: firstItem.type });
  else {
    const picked = items.map(({ type: mime, image }) => ({ path: image.uri, mime, height: image.height }));
    addAndUploadDraftPhotos(draft, picked);
  }
}

async function takePhoto(draft: ListingDraft, setImageGeoLocation?: SetImageGeoLocation) {
  if (!photos.usesFileDialog && !(await requestCameraPermissions())) return;
  const photo = await photos.capture().catch(handleUnreadableImage).catch(noop);
  if (!photo) return;
  const { latitude: lat, longitude: lng } = photo;
  if (lat && lng) setImageGeoLocation?.({ lat, lng });
  addAndUploadDraftPhotos(draft, [photo], { skipResizing: true });
}

async function recordVideo(draft: ListingDraft) {
  if (!photos.usesFileDialog && !(await requestVideoPermissions())) return;
  const video = await photos.recordVideo().catch(handleUnreadableImage).catch(noop);
  if (!video) return;
  const seconds = video.duration / 1000;
  if (!seconds || seconds > MAX_DURATION) showTooLongError();
  else replaceAndUploadDraftVideo(draft, video);
}

/** Returns actions that add photos, videos, and a virtual tour, and the props for the media picker. */
export function useAddMediaActionsAndResumeUploads(setImageGeoLocation?: SetImageGeoLocation) {
  const { push } = useAppNavigation();
  const draft = useListingDraftAccessor();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  useEffect(() => resumeInterruptedUploads(draft), [draft]);
  return {
    actions: {
      onUploadImagePressed: async () => {
        if (await requestImagePermissions()) setIsPickerOpen(true);
      },
      onOpenCameraPressed: () => takePhoto(draft, setImageGeoLocation),
      onUploadVideoPressed: () => recordVideo(draft),
      onAddTourPressed: () => push('VirtualTourLinkScreen', { flow: draft.flow }),
    },
    picker: {
      isVisible: isPickerOpen,
      setVisible: setIsPickerOpen,
      onMediaSelected: (items: AlbumItem[]) => addPickedMedia(draft, items),
    },
  };
}
