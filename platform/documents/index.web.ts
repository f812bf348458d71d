import { chooseFiles } from '@/platform/files/chooseFiles';
import { addressOf } from '@/platform/files/fileAddress';
import type { PickedDocument } from './types';

export type { PickedDocument } from './types';

export async function pickDocument(mime: string): Promise<PickedDocument | null> {
  const [file] = await chooseFiles({ accept: mime });
  return file ? { path: addressOf(file), name: file.name, mime: file.type || mime } : null;
}
