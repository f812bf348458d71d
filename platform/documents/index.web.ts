import { createFileUrl } from '@/platform/files/blobUrl';
import { chooseFiles } from '@/platform/files/chooseFiles';
import type { PickedDocument } from './types';

export async function pickDocument(mime: string): Promise<PickedDocument | null> {
  const [file] = await chooseFiles({ accept: mime });
  return file ? { path: createFileUrl(file), name: file.name, mime: file.type || mime } : null;
}
