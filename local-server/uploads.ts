import { randomUUID } from 'node:crypto';
import type { BucketFolders, FileExtensions } from '@/contract/generated/server';
import type { World } from './world';

interface Expected {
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
const LIFE = 15 * 60 * 1000;

const createUploads = () => new Map<string, Expected>();

export function signUpload(world: World, origin: string, folder: BucketFolders, extension: FileExtensions) {
  const file_name = `${randomUUID()}.${extension}`;
  const signature = randomUUID();
  world.keep(createUploads).set(signature, {
    path: `${folder}/${file_name}`,
    type: types[extension],
    expires: Date.now() + LIFE,
  });
  return { url: `${origin}/upload/${signature}`, file_name };
}

/** The HTTP status of the store's answer. An address takes one file. */
export function storeUpload(world: World, signature: string, type: string, bytes: Buffer) {
  const uploads = world.keep(createUploads);
  const expected = uploads.get(signature);
  if (!expected || expected.expires < Date.now()) return 403;
  if (type.split(';')[0]?.trim() !== expected.type) return 415;
  if (!bytes.length) return 400;
  uploads.delete(signature);
  world.files.set(expected.path, { type: expected.type, bytes });
  return 200;
}
