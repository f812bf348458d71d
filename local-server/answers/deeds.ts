import { type Context, refuse } from '../context';

/** Refuses when a named file is missing from the folder of deeds; names may be left out. */
export function requireDeeds(context: Context, files: (string | null | undefined)[]) {
  if (files.some((file) => file && !context.world.files.has(`deeds/${file}`))) {
    throw refuse(context, 'لم يصل أحد المستندات', "One of the documents wasn't uploaded. Attach it again");
  }
}
