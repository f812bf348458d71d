import { runQuery } from '@/app/api/graphql';
import { appConfig } from '@/app/core/config';
import { FEED_QUERY } from './documents';

export const getFeed = (page: { from: number; size: number }) =>
  runQuery('open', FEED_QUERY, ({ Search }) => Search.feed, {
    device_id: appConfig.tokens.device ?? '',
    ...page,
  });
