import type { Document } from '@/contract/document';

export const SEARCH_SERVICES = /* GraphQL */ `
query ($polygon: [LocationInput!]) {
  Search {
    find(polygon: $polygon, status: 1) {
      services { id logo location { lat lng } imgs content status user_id, name }
    }
  }
}` as Document<'SEARCH_SERVICES'>;

export const IMPRESSION_LISTING = /* GraphQL */ `
mutation increment($id: Int!) {
  Listing { increment(type: impressions, id: $id) }
}` as Document<'IMPRESSION_LISTING'>;
