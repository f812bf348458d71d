import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import type { PickedDocument } from './types';

export type { PickedDocument } from './types';

/** A copy of one file of this MIME type; null when the user backs out. */
export async function pickDocument(mime: string): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ type: mime, copyToCacheDirectory: true });
  const file = assets?.[0];
  if (!file) return null;
  const copy = new File(file.uri);
  // Android finds a PDF by its type, whatever it is called, and gives the copy the extension of its name.
  // What sends or shows the file takes its kind from the path.
  if (mime === 'application/pdf' && !/\.pdf$/i.test(copy.name)) copy.rename(`${copy.name}.pdf`);
  return { path: copy.uri, name: file.name, mime: file.mimeType ?? mime };
}
