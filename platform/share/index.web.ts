import { fetchBlob } from '@/platform/files/blobUrl';
import { getShareText, isFileUrl } from './text';
import type { ShareOptions } from './types';

export type { ShareOptions } from './types';

async function loadFiles({ url, type = 'image/png' }: ShareOptions) {
  if (!isFileUrl(url)) return undefined;
  const blob = await fetchBlob(url);
  // URLs of captured images contain the file name as their fragment.
  return [new File([blob], decodeURIComponent(new URL(url).hash.slice(1)), { type })];
}

function download(file: File) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60000);
}

/** Shares a text or an image. Without a share sheet, saves the image or opens the mail program. */
export async function shareContent(options: ShareOptions): Promise<boolean> {
  const text = getShareText(options);
  if (options.social === 'whatsapp') {
    open(`https://wa.me/?text=${encodeURIComponent(text)}`, '_blank', 'noopener');
    return true;
  }
  const files = await loadFiles(options);
  const data: ShareData = { title: options.title, ...(files ? { files } : { text }) };
  if (navigator.canShare?.(data)) {
    await navigator.share(data);
    return true;
  }
  if (files?.[0]) download(files[0]);
  else {
    const subject = encodeURIComponent(options.title ?? '');
    location.assign(`mailto:?subject=${subject}&body=${encodeURIComponent(text)}`);
  }
  return true;
}
