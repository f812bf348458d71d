import type { Document } from '@/contract/document';

export const GIS_SERVICE_FIND = /* GraphQL */ `
query find($plan: String!, $parcel: String!) {
  GISServices {
    find(plan: $plan, parcel: $parcel) {
      polygon polygon_center plan parcel type { ar en } district_name { ar en } municipality_name { ar en } area block
    }
  }
}` as Document<'GIS_SERVICE_FIND'>;

export const FIND_NEAREST_BLOCK = /* GraphQL */ `
query findNearestBlockFromPoint($longitude: Float!, $latitude: Float!) {
  GISServices {
    findNearestBlockFromPoint(longitude: $longitude, latitude: $latitude) { plan parcel polygon }
  }
}` as Document<'FIND_NEAREST_BLOCK'>;
