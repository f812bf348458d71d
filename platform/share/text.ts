import type { ShareOptions } from './types';

export const isFileUrl = (url?: string): url is string => /^(file|blob):/i.test(url ?? '');

export const getShareText = ({ message, url }: ShareOptions) =>
  [message, isFileUrl(url) ? undefined : url].filter(Boolean).join('\n');
