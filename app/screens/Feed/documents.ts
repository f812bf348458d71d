import { elasticListingFragment } from '@/app/api/fragments/documents';
import type { Document } from '@/contract/document';

export const FEED_QUERY = /* GraphQL */ `
query feed($device_id: String!, $size: Int, $from: Int) {
  Search {
    feed(device_id: $device_id, size: $size, from: $from) {
      listings { ...ElasticListing }
      total
    }
  }
}
${elasticListingFragment}` as Document<'FEED_QUERY'>;
