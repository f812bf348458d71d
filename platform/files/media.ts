import { UnreadablePicture } from '@/platform/images/unreadable';

/** Returns the width, the height, and the duration in seconds of a video file in the browser. */
export async function readVideoInfo(path: string) {
  const video = document.createElement('video');
  video.preload = 'metadata';
  video.src = path;
  await new Promise((resolve, reject) => {
    video.onloadedmetadata = resolve;
    video.onerror = () => reject(new UnreadablePicture('The video cannot be read'));
  });
  const { videoWidth: width, videoHeight: height } = video;
  return { width, height, duration: await readMediaDuration(video) };
}

/** Returns the duration in seconds. Recordings made by the browser report it only after a seek to the end. */
export async function readMediaDuration(media: HTMLMediaElement) {
  if (Number.isFinite(media.duration)) return media.duration;
  await new Promise((resolve) => {
    media.ondurationchange = () => Number.isFinite(media.duration) && resolve(undefined);
    media.currentTime = Number.MAX_SAFE_INTEGER;
  });
  media.ondurationchange = null;
  media.currentTime = 0;
  return media.duration;
}
