import { randomUUID } from 'node:crypto';
import type { BucketFolders, FileExtensions } from '@/contract/generated/server';
import type { World } from './world';

interface ExpectedUpload {
  path: string;
  type: string;
  expires: number;
}

const types: Record<FileExtensions, string> = {
  jpg: 'image/jpeg',
  png: 'image/png',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
};
const URL_LIFETIME = 15 * 60 * 1000;

const createUploads = () => new Map<string, ExpectedUpload>();

export function createUploadUrl(
  world: World,
  origin: string,
  folder: BucketFolders,
  extension: FileExtensions,
) {
  const file_name = `${randomUUID()}.${extension}`;
  const signature = randomUUID();
  world.getOrCreate(createUploads).set(signature, {
    path: `${folder}/${file_name}`,
    type: types[extension],
    expires: Date.now() + URL_LIFETIME,
  });
  return { url: `${origin}/upload/${signature}`, file_name };
}

/** Stores an uploaded file and returns the HTTP status. Each upload URL accepts one file. */
export function storeUpload(world: World, signature: string, type: string, bytes: Buffer) {
  const uploads = world.getOrCreate(createUploads);
  const expected = uploads.get(signature);
  if (!expected || expected.expires < Date.now()) return 403;
  if (type.split(';')[0]?.trim() !== expected.type) return 415;
  if (!bytes.length) return 400;
  uploads.delete(signature);
  world.files.set(expected.path, { type: expected.type, bytes });
  return 200;
}
