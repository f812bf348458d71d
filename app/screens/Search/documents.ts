export const SEARCH_SERVICES = /* GraphQL */ `
query ($polygon: [LocationInput!]) {
  Search {
    find(polygon: $polygon, status: 1) {
      services { id logo location { lat lng } imgs content status user_id, name }
    }
  }
}`;

export const IMPRESSION_LISTING = /* GraphQL */ `
mutation increment($id: Int!) {
  Listing { increment(type: impressions, id: $id) }
}`;
