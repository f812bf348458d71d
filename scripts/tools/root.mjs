import { existsSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));
export const resolveFromRoot = (path) => join(root, path);

export const getModifiedTime = (path) =>
  existsSync(resolveFromRoot(path)) ? statSync(resolveFromRoot(path)).mtimeMs : 0;
