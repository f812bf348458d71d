import { elasticListingFragment } from '@/app/api/fragments/documents';

export const GET_FAVORITES = /* GraphQL */ `
query getFavs($offset: String) {
  User { getFavs(offset: $offset) { listings { ...ElasticListing } offset } }
}
${elasticListingFragment}`;

export const GET_FAVORITES_IDS = /* GraphQL */ `
query getFavIDs {
  User { getFavIDs }
}`;
