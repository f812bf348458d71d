import { createFileUrl } from '@/platform/files/blobUrl';
import { chooseFiles } from '@/platform/files/chooseFiles';
import type { PickedDocument } from './types';

export async function pickDocument(mime: string): Promise<PickedDocument | null> {
  const [file] = await chooseFiles({ accept: mime });
  if (!file) return null;
  // Uploads go by the extension, which a PDF from an Android app may lack. The browser then doesn't know its
  // type either.
  const lacksExtension = !/\.pdf$/i.test(file.name) && (await file.slice(0, 5).text()) === '%PDF-';
  const path = createFileUrl(file, lacksExtension ? `${file.name}.pdf` : file.name);
  return { path, name: file.name, mime: file.type || mime };
}
