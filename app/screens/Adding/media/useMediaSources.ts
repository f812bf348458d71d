import { useEffect, useState } from 'react';
import { noop } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import {
  requestCameraPermissions,
  requestImagePermissions,
  requestVideoPermissions,
} from '@/app/core/permissions';
import { refuseUnreadable } from '@/app/core/upload';
import { type Draft, MAX_DURATION, withCopy } from '@/app/state';
import { strings } from '@/app/texts';
import { type AlbumItem, photos } from '@/platform/photos';
import { toast } from '@/ui-kit';
import { useDraft } from '../useDraft';
import { addPhotos, addVideo, sendCutOff } from './addMedia';

export type SetImageGeoLocation = (place: { lat: number; lng: number }) => void;

const refuseLength = () => toast({ body: strings('alert_max_duration', { number: MAX_DURATION }) });

function addPicked(draft: Draft, items: AlbumItem[]) {
  const [first] = items;
  if (!first) return;
  const { uri: path, playableDuration } = first.image;
  if ((playableDuration ?? 0) > MAX_DURATION) refuseLength();
  else if (first.type.startsWith('video/')) addVideo(draft, { path, mime: first.type });
  else {
    const picked = items.map(({ type: mime, image }) => ({ path: image.uri, mime, height: image.height }));
    addPhotos(draft, picked);
  }
}

async function takePhoto(draft: Draft, setImageGeoLocation?: SetImageGeoLocation) {
  if (!photos.usesFileDialog && !(await requestCameraPermissions())) return;
  const photo = await withCopy(draft, photos.capture).catch(refuseUnreadable).catch(noop);
  if (!photo) return;
  const { latitude: lat, longitude: lng } = photo;
  if (lat && lng) setImageGeoLocation?.({ lat, lng });
  addPhotos(draft, [photo], { isSentAsTaken: true });
}

async function recordVideo(draft: Draft) {
  if (!photos.usesFileDialog && !(await requestVideoPermissions())) return;
  const video = await withCopy(draft, photos.recordVideo).catch(refuseUnreadable).catch(noop);
  if (!video) return;
  const seconds = video.duration / 1000;
  if (!seconds || seconds > MAX_DURATION) refuseLength();
  else addVideo(draft, video);
}

/** Where photos and videos come from, and the picker that one of the ways opens. */
export function useMediaSources(setImageGeoLocation?: SetImageGeoLocation) {
  const { push } = useAppNavigation();
  const draft = useDraft();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  useEffect(() => sendCutOff(draft), [draft]);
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
      onMediaSelected: (items: AlbumItem[]) => addPicked(draft, items),
    },
  };
}
