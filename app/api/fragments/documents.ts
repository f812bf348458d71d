export const listingFields = /* GraphQL */ `
  id create_time last_update refresh category has_img special imgs imgs_desc status premium price wc
  meter_price age area fl rent_period beds ketchen livings men_place women_place price_2_payments
  price_4_payments price_12_payments apts stores duplex furnished driver maid basement lift pool stairs
  fb vb tent rooms wells trees backyard playground family family_section street_direction street_width
  width length type car_entrance ac water_availability electrical_availability
  apartment_in_villa two_entrances special_entrance private_roof
  location { lat lng }
  boosted address content city_id direction_id district_id province_id
  user { phone name img type paid fee review iam_verified }
  user_id user_type extra_unit verified has_video
  videos { video thumbnail }
  subscription { phones about name img }
  employee { phone name img }
  employee_user_id mgr_user_id
  stc_coverage { fifth_generation fourth_generation fiber }
  unique_listing virtual_tour_link
  map_premium_services { logo name distance_in_km }
  gh_id private_listing advertiser_type has_extended_details daily_rentable hide_contact_details
  bookable_unit bookable_unit_plans unit_code project_id ad_license_number published
  alert_box {
    for_searcher { show background_color border_color text_color msg_ar msg_en next_action }
    for_subscriber { show background_color border_color text_color msg_ar msg_en next_action }
    for_listing_owner { show background_color border_color text_color msg_ar msg_en next_action }
  }
  comments_enabled accept_monthly accept_quarterly accept_semiannually commission_type
  commission_percentage commission_amount biddable sov_campaign_id rnpl_monthly_price
`;

export const listingFragment = /* GraphQL */ `fragment Listing on Listing{
  ${listingFields}
  owner_name owner_id owner_id_type support_imgs support_imgs_desc plan_no parcel_no show_parcel_info
  services { location { lat lng } name type }
  uri deed_id
}`;

export const elasticListingFragment = /* GraphQL */ `fragment ElasticListing on ElasticListing{
  ${listingFields}
  bookable_unit_interested_users_count range_price original_range_price
}`;

/**
 * Fields of the signed-in user. Don't combine this fragment with `openUserFragment` in one document: both
 * have the same name.
 */
export const userFragment = /* GraphQL */ `fragment User on User{
  user_id phone name img about create_time verified status ability type paid fee role ae pe le ue
  user_type favs msgs email review chosen_user_type manager_id manager_paid listings paid_until crm
  last_seen can_boost unique_listings iam_verified permissions sub_from
  office_location { lat lng }
  has_daily_rentable iban iban_bank vat_number bml_license_number bml_url android_intercom_hmac
  points_balance can_sov
}`;

export const openUserFragment = /* GraphQL */ `fragment User on User{
  user_id phone name img about create_time verified status ability type paid fee role ae pe le ue
  user_type favs listings review crm last_seen bml_license_number bml_url
}`;

export const authUserFragment = /* GraphQL */ `fragment AuthUser on AuthUser{
  user {
    user_id phone name img about create_time verified status ability type paid fee role ae pe le ue
    user_type favs review email listings crm has_daily_rentable bml_license_number bml_url
  }
  token
}`;

export const reviewFragment = /* GraphQL */ `fragment Review on Review{
  review_id reviewer_id content value create_time reason last_update
}`;

export const clientFragment = /* GraphQL */ `fragment Client on CRMClient{
  client_id create_time task_id phone name about listing_category priority source archived
}`;

export const taskFragment = /* GraphQL */ `fragment Task on CRMTask{
  task_id client_id create_time remind_time title listing_id listing_category priority status source
}`;

export const CRMUpdateFragment = /* GraphQL */ `fragment Update on CRMUpdate{
  task_id client_id update_id create_time remind_time img title
}`;

export const extendedDetailsFields = /* GraphQL */ `
  separated_electrical_meter separated_water_meter fiber_optic special_parking ac_type accept_bank
  raw_land roof_villa laundry_room apartment_in_project project_name upper_extension lower_extension
  balcony master_bedroom apartments_count floors_count master_bedroom_count bedrooms_count
  guestsrooms_count driversrooms_count other_rooms_count external_area internal_area
  daily_renting_refundable daily_renting_designated_gender house_plan_details minimum_booking_days
  check_in_hour check_out_hour last_time_to_book is_constrained is_pawned national_address
  national_address_region national_address_region_code national_address_city national_address_city_code
  national_address_district national_address_district_code national_address_street
  national_address_postal_code national_address_building_number national_address_additional_number
  national_address_longitude national_address_latitude obligations guarantees_and_their_duration
  saudi_code_compliance channels wifi washing_machine smart_tv self_entry oven sleeping heater microphone
  sound_system projector grill outdoor_cooling_system iron smoking special_view cleaning_service
  microwave shampoo towels private_beach cctv instant_booking insurance capacity
  daily_renting_grace_period daily_renting_booking_conditions
`;
