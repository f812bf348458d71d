export interface LocationInput {
  lat: number;
  lng: number;
}

// 1 for yes, 0 for no.
type Flag = number;
// What the server has not been told is null.
type Maybe<Value> = Value | null;

export interface Video {
  video: string;
  thumbnail: Maybe<string>;
}

export interface AlertBox {
  show: boolean;
  background_color: Maybe<string>;
  border_color: Maybe<string>;
  text_color: Maybe<string>;
  msg_ar: Maybe<string>;
  msg_en: Maybe<string>;
  next_action: Maybe<string>;
}

/** The yes/no properties of a listing: 1 for yes. */
export type ListingFlag =
  | 'ketchen'
  | 'men_place'
  | 'women_place'
  | 'duplex'
  | 'furnished'
  | 'driver'
  | 'maid'
  | 'basement'
  | 'lift'
  | 'pool'
  | 'stairs'
  | 'fb'
  | 'vb'
  | 'tent'
  | 'backyard'
  | 'playground'
  | 'family_section'
  | 'car_entrance'
  | 'ac'
  | 'water_availability'
  | 'electrical_availability'
  | 'apartment_in_villa'
  | 'two_entrances'
  | 'special_entrance'
  | 'private_roof'
  | 'extra_unit';

type ListingNumber =
  | 'price'
  | 'price_2_payments'
  | 'price_4_payments'
  | 'price_12_payments'
  | 'meter_price'
  | 'area'
  | 'width'
  | 'length'
  | 'street_width'
  // 0 is new, -1 unknown.
  | 'age'
  // 1 is the ground floor.
  | 'fl'
  | 'wc'
  // 5 stands for five and more.
  | 'beds'
  | 'livings'
  | 'apts'
  | 'stores'
  | 'rooms'
  | 'wells'
  | 'trees'
  // 0 singles, 1 families.
  | 'family'
  | 'street_direction'
  | 'city_id'
  | 'direction_id'
  | 'district_id'
  | 'province_id'
  | 'commission_percentage'
  | 'commission_amount'
  | 'rnpl_monthly_price';

/** What a listing has wherever it comes from. Times are in seconds. */
export interface ListingFields
  extends Record<ListingFlag, Maybe<Flag>>,
    Record<ListingNumber, Maybe<number>> {
  id: number;
  create_time: number;
  last_update: number;
  refresh: number;
  category: number;
  has_img: Maybe<Flag>;
  special: Maybe<number>;
  /** File names, the cover first. */
  imgs: Maybe<string[]>;
  imgs_desc: Maybe<Maybe<string>[]>;
  /** 0 open, 1 closed, 2 closed by the system, 3 under review, 10 expired licence. */
  status: number;
  premium: Maybe<number>;
  /** 1 daily, 2 monthly, 3 yearly. */
  rent_period: Maybe<number>;
  /** 0 not defined, 1 residential, 2 commercial, 3 both. */
  type: Maybe<number>;
  location: LocationInput;
  boosted: Maybe<number>;
  address: Maybe<string>;
  content: Maybe<string>;
  user: Maybe<{
    phone: Maybe<number>;
    name: Maybe<string>;
    img: Maybe<string>;
    type: Maybe<number>;
    paid: Maybe<number>;
    fee: Maybe<number>;
    review: Maybe<number>;
    iam_verified?: Maybe<number>;
  }>;
  user_id: number;
  user_type: Maybe<number>;
  verified: Maybe<number>;
  has_video: Maybe<Flag>;
  videos: Maybe<Video[]>;
  subscription: Maybe<{
    phones: Maybe<string[]>;
    about: Maybe<string>;
    name: Maybe<string>;
    img: Maybe<string>;
  }>;
  employee: Maybe<{ phone: Maybe<number>; name: Maybe<string>; img: Maybe<string> }>;
  employee_user_id: Maybe<number>;
  mgr_user_id: Maybe<number>;
  stc_coverage: Maybe<{
    fifth_generation: Maybe<boolean>;
    fourth_generation: Maybe<boolean>;
    fiber: Maybe<boolean>;
  }>;
  unique_listing: Maybe<number>;
  virtual_tour_link: Maybe<string>;
  map_premium_services: Maybe<{ logo: Maybe<string>; name: string; distance_in_km: number }[]>;
  /** Set when the listing holds a group-housing licence. */
  gh_id: Maybe<number>;
  private_listing: Maybe<number>;
  advertiser_type: Maybe<string>;
  has_extended_details: Maybe<Flag>;
  daily_rentable: Maybe<Flag>;
  hide_contact_details: Maybe<Flag>;
  bookable_unit: Maybe<Flag>;
  bookable_unit_plans: Maybe<string[]>;
  unit_code: Maybe<string>;
  project_id: Maybe<number>;
  ad_license_number: Maybe<string>;
  published: Maybe<Flag>;
  alert_box: Maybe<Record<'for_searcher' | 'for_subscriber' | 'for_listing_owner', Maybe<AlertBox>>>;
  comments_enabled: Maybe<boolean>;
  accept_monthly: Maybe<Flag>;
  accept_quarterly: Maybe<Flag>;
  accept_semiannually: Maybe<Flag>;
  commission_type: Maybe<string>;
  biddable: Maybe<Flag>;
  sov_campaign_id: Maybe<number>;
}

export interface Listing extends ListingFields {
  owner_name: Maybe<string>;
  owner_id: Maybe<string>;
  owner_id_type: Maybe<number>;
  support_imgs: Maybe<string[]>;
  support_imgs_desc: Maybe<Maybe<string>[]>;
  plan_no: Maybe<string>;
  parcel_no: Maybe<string>;
  show_parcel_info: Maybe<boolean>;
  services: Maybe<{ location: LocationInput; name: string; type: string }[]>;
  uri: Maybe<string>;
  deed_id: Maybe<number>;
}

/** A search hit. */
export interface ElasticListing extends ListingFields {
  bookable_unit_interested_users_count: Maybe<number>;
  /** The price of a daily rent for the searched dates, and the same before discount. */
  range_price: Maybe<number>;
  original_range_price: Maybe<number>;
  extended_details?: Maybe<{ minimum_booking_days: Maybe<number> }>;
}

/** Prices of an area by district and period. */
export interface ListingStats {
  name: Maybe<string>;
  district_id: Maybe<number>;
  values: Maybe<{ time_range: string; year: number; order: number; count: number; price: number }[]>;
}
