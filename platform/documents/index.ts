import { getDocumentAsync } from 'expo-document-picker';
import type { PickedDocument } from './types';

export type { PickedDocument } from './types';

/** A copy of one file of this MIME type; null when the user backs out. */
export async function pickDocument(mime: string): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ type: mime, copyToCacheDirectory: true });
  const file = assets?.[0];
  return file ? { path: file.uri, name: file.name, mime: file.mimeType ?? mime } : null;
}
