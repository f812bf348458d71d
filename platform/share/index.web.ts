import { isFile, textOf } from './text';
import type { ShareOptions } from './types';

export type { ShareOptions } from './types';

async function filesOf({ url, type }: ShareOptions) {
  if (!isFile(url)) return undefined;
  const blob = await (await fetch(url)).blob();
  const mime = type ?? blob.type;
  // A file of the app's has its name behind its address.
  const name = decodeURIComponent(new URL(url).hash.slice(1)) || `image.${mime.split('/')[1]}`;
  return [new File([blob], name, { type: mime })];
}

function download(file: File) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60000);
}

/**
 * Many desktop browsers have no share sheet: a picture is saved there, and a text is offered to
 * the mail program.
 */
export async function shareContent(options: ShareOptions): Promise<boolean> {
  const text = textOf(options);
  if (options.social === 'whatsapp') {
    open(`https://wa.me/?text=${encodeURIComponent(text)}`, '_blank', 'noopener');
    return true;
  }
  const files = await filesOf(options);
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
