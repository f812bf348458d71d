import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import type { PickedDocument } from './types';

/** Lets the user choose a file of this MIME type, and copies it. Returns null if the user cancels. */
export async function pickDocument(mime: string): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ type: mime, copyToCacheDirectory: true });
  const file = assets?.[0];
  if (!file) return null;
  const copy = new File(file.uri);
  // The file name of a PDF may lack ".pdf". Add it, because uploads and previews go by the path's extension.
  if (mime === 'application/pdf' && !/\.pdf$/i.test(copy.name)) copy.rename(`${copy.name}.pdf`);
  return { path: copy.uri, name: file.name, mime: file.mimeType ?? mime };
}
