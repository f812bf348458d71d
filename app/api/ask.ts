import { appConfig } from '@/app/core/config';
import { apiRequest } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';

export type Root =
  | 'DailyRenting'
  | 'GISServices'
  | 'Info'
  | 'Listing'
  | 'ListingAuction'
  | 'ListingComments'
  | 'Offices'
  | 'Report'
  | 'Review'
  | 'Search'
  | 'User'
  | 'Web';

/**
 * Posts a document and gives the one field of its root that most operations are about, or null
 * when the answer lacks it. "open" needs no login, "auth" sends the current one.
 */
export async function ask<Result>(
  endpoint: 'open' | 'auth',
  [root, field]: readonly [Root, string],
  query: string,
  variables?: object,
): Promise<Result | null> {
  const data = await apiRequest<Record<Root, Record<string, Result | null | undefined>>>({
    url: endpoint === 'open' ? appConfig.openUri : appConfig.getUri(),
    body: { query, variables },
  });
  return rescue(() => data[root][field]) ?? null;
}
