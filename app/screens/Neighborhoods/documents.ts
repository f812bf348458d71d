import type { Document } from '@/contract/document';

export const GET_FAVOURITE_DISTRICTS = /* GraphQL */ `
query getFavouriteDistricts {
  Offices {
    Subscription {
      getFavouriteDistricts { id category_id category_ar category_en district_name }
    }
  }
}` as Document<'GET_FAVOURITE_DISTRICTS'>;

export const SET_FAVOURITE_DISTRICT = /* GraphQL */ `
mutation setFavouriteDistrict($district_id: Int!, $category_id: Int!) {
  Offices {
    Subscription { setFavouriteDistrict(district_id: $district_id, category_id: $category_id) }
  }
}` as Document<'SET_FAVOURITE_DISTRICT'>;

export const REMOVE_FAVOURITE_DISTRICT = /* GraphQL */ `
mutation removeFavouriteDistrict($id: Int!) {
  Offices { Subscription { removeFavouriteDistrict(id: $id) } }
}` as Document<'REMOVE_FAVOURITE_DISTRICT'>;
