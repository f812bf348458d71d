import { elasticListingFragment } from '@/app/api/fragments/documents';
import type { Document } from '@/contract/document';

export const GET_FAVORITES = /* GraphQL */ `
query getFavs($offset: String) {
  User { getFavs(offset: $offset) { listings { ...ElasticListing } offset } }
}
${elasticListingFragment}` as Document<'GET_FAVORITES'>;

export const GET_FAVORITES_IDS = /* GraphQL */ `
query getFavIDs {
  User { getFavIDs }
}` as Document<'GET_FAVORITES_IDS'>;

export const TODAY_ADS_SEARCH_LISTING = /* GraphQL */ `
query searchTodayListings(
  $polygon: [LocationInput!]
  $whereInput: WhereInput!
  $fromInput: Int
  $premium: Boolean
  $sort: SortInput
) {
  Search {
    find(polygon: $polygon, from: $fromInput, where: $whereInput, sort: $sort, size: 50, premium: $premium) {
      listings { ...ElasticListing }
      featured { ...ElasticListing }
      total
    }
  }
}
${elasticListingFragment}` as Document<'TODAY_ADS_SEARCH_LISTING'>;
