import type { Document } from '@/contract/document';

export const GET_CITIES = /* GraphQL */ `
query getCities {
  Web {
    cities(category: 0) {
      name name_en title uri path city_id count directions
      bounds { northEast { lat lng } southWest { lat lng } }
    }
  }
}` as Document<'GET_CITIES'>;

export const GET_DIRECTIONS = /* GraphQL */ `
query getDirections($city_id: Int!) {
  Web {
    directions(category: 1, city_id: $city_id) {
      name name_en title uri path direction_id count
      bounds { northEast { lat lng } southWest { lat lng } }
    }
  }
}` as Document<'GET_DIRECTIONS'>;

export const GET_DISTRICTS = /* GraphQL */ `
query getDistricts($city_id: Int!, $direction_id: Int) {
  Web {
    districts(city_id: $city_id, category: 0, direction_id: $direction_id) {
      name name_en title uri path district_id count
    }
  }
}` as Document<'GET_DISTRICTS'>;

export const GET_DISTRICT_INFO = /* GraphQL */ `
query getDistrictInfo($district_id: Int!) {
  Web {
    districtBoundsInfo(district_id: $district_id) {
      name en_name city_id district_id
      bounds { northEast { lat lng } southWest { lat lng } }
    }
  }
}` as Document<'GET_DISTRICT_INFO'>;

export const SEARCH_PREDICT = /* GraphQL */ `
query predict($prefix: String!) {
  Search { predict(prefix: $prefix) { description place_id } }
}` as Document<'SEARCH_PREDICT'>;

export const SEARCH_PREDICT_DETAILS = /* GraphQL */ `
query details($placeId: String!) {
  Search { details(place_id: $placeId) { northeast { lat lng } southwest { lat lng } } }
}` as Document<'SEARCH_PREDICT_DETAILS'>;
