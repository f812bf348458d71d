import type { ShareOptions } from './types';

export const isFile = (url?: string): url is string => /^(data|file|blob|content):/i.test(url ?? '');

export const textOf = ({ message, url }: ShareOptions) =>
  [message, isFile(url) ? undefined : url].filter(Boolean).join('\n');
