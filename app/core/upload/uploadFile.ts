import type { Answer } from '@/contract/document';
import type { appConfig } from '../config';
import { rescue } from '../rescue';
import { rejectOnSessionChange } from '../session';
import { abortAfterTimeout, REQUEST_TIMEOUT } from '../withTimeout';
import { GET_UPLOAD_OBJECT_SIGNED_URL } from './documents';
import type { FileInfo } from './fileInfo';

type Folders = typeof appConfig.folders;
type Headers = Record<string, string>;

export interface SignedUrlOptions {
  folder: Folders[keyof Folders];
  file_type: FileInfo['graphqlType'];
  file_extension: FileInfo['extension'];
}
interface Upload {
  url: string;
  token: string | null;
  file: { type: string; buffer: Uint8Array<ArrayBuffer> };
  getSignedUrlOptions: SignedUrlOptions;
  headers?: Headers;
}

interface Reply {
  data?: Answer<'GET_UPLOAD_OBJECT_SIGNED_URL'>;
  errors?: { message: string }[];
}

// Bytes in a millisecond.
const SLOWEST = 4;

function checked(response: Response) {
  if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
  return response;
}

/** A plain post: whoever uploads decides what the user sees of a failure. */
export async function getUploadObjectSignedUrl(
  url: string,
  token: string | null,
  variables: SignedUrlOptions,
  headers: Headers,
) {
  const answer: Reply = await abortAfterTimeout(async (signal) => {
    const response = await fetch(`${url}?token=${token}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify({ query: GET_UPLOAD_OBJECT_SIGNED_URL, variables }),
      signal,
    });
    return checked(response).json();
  });
  if (answer.errors) throw new Error(answer.errors[0]?.message);
  return rescue(() => answer.data?.User.getUploadObjectSignedUrl);
}

export async function uploadFile({ url, token, file, getSignedUrlOptions, headers = {} }: Upload) {
  const signed = await rejectOnSessionChange(
    getUploadObjectSignedUrl(url, token, getSignedUrlOptions, headers),
  );
  if (!signed) throw new Error('No address for the upload');
  const send = (signal: AbortSignal) =>
    fetch(signed.url, {
      method: 'PUT',
      headers: { ...headers, 'Content-Type': file.type },
      body: file.buffer,
      signal,
    });
  const longest = REQUEST_TIMEOUT + file.buffer.byteLength / SLOWEST;
  const uploadResponse = await rejectOnSessionChange(abortAfterTimeout(send, longest));
  checked(uploadResponse);
  return { fileName: signed.file_name, uploadResponse };
}
