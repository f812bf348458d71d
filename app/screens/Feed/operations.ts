import { ask } from '@/app/api/ask';
import { appConfig } from '@/app/core/config';
import { FEED_QUERY } from './documents';

export const getFeed = (page: { from: number; size: number }) =>
  ask('open', FEED_QUERY, ({ Search }) => Search.feed, {
    device_id: appConfig.tokens.device ?? '',
    ...page,
  });
