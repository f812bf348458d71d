import type { Document } from '@/contract/document';

export const GET_DISTRICTS_RATE = /* GraphQL */ `
query getDistrictRate($district_id: Int!, $offset: Int) {
  Rating {
    getDistrictRate(district_id: $district_id, offset: $offset) {
      rate rate_count electricity_water_rate internet_rate streets_rate medical_services_rate
      educational_services_rate offset
      list {
        id created_time rate comment water electricity internet fiber clean general_issues
        car_parking_issues park kindergarten elementary_school middle_school high_school universities
        pharmacies medical_center medical_center_review
      }
    }
  }
}` as Document<'GET_DISTRICTS_RATE'>;

export const ADD_DISTRICT_RATING = /* GraphQL */ `
mutation addDistrictRating($district_id: Int!, $review: DistrictReviewInput) {
  User { addDistrictRating(district_id: $district_id, review: $review) }
}` as Document<'ADD_DISTRICT_RATING'>;

export const GET_BY_DISTRICT = /* GraphQL */ `
query($data: MojStatsQryInput) {
  MojStats {
    getByDistrict(data: $data) {
      net deals_count average_meter_price average_residential_meter_price average_commercial_meter_price
      price_growth
    }
  }
}` as Document<'GET_BY_DISTRICT'>;

export const GET_ADVANCED_STATS = /* GraphQL */ `
query getAdvancedStats($data: MojStatsQryInput) {
  MojStats {
    getByDistrictAdvanced(data: $data) {
      net deals_count average_meter_price average_residential_meter_price average_commercial_meter_price
      price_growth
      monthly {
        net deals_count average_meter_price average_residential_meter_price average_commercial_meter_price
        price_growth
        month { name_ar name_en }
      }
      deals { date price area meterPrice planNo parcelNo }
    }
  }
}` as Document<'GET_ADVANCED_STATS'>;

export const GET_MOJ_CATEGORIES = /* GraphQL */ `
query MojCategories {
  MojStats {
    info { MojCategories { moj_category_id tarvik_category_id name_ar name_en home_page } }
  }
}` as Document<'GET_MOJ_CATEGORIES'>;

export const GET_MOJ_DISTRICTS = /* GraphQL */ `
query getDistricts($city_id: Int!) {
  Web {
    districts(city_id: $city_id, category: 0) { name title uri path district_id count }
  }
}` as Document<'GET_MOJ_DISTRICTS'>;
