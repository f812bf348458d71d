import { type Context, localizedError } from '../context';

/** Throws if one of the files wasn't uploaded to the deeds folder. Skips empty names. */
export function requireUploadedDeeds(context: Context, fileNames: (string | null | undefined)[]) {
  if (fileNames.some((file) => file && !context.world.files.has(`deeds/${file}`))) {
    throw localizedError(
      context,
      'لم يصل أحد المستندات',
      "One of the documents wasn't uploaded. Attach it again",
    );
  }
}
