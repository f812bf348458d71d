import type { Document } from '@/contract/document';
import {
  authUserFragment,
  elasticListingFragment,
  listingFragment,
  openUserFragment,
  reviewFragment,
  userFragment,
} from '../fragments/documents';

const authUserFieldFragment = /* GraphQL */ `
fragment AuthUser on AuthUser {
  user { ...AuthUserField }
  token
}
fragment AuthUserField on AuthUserField {
  user_id phone name img about create_time verified status ability type paid fee role ae pe le ue
  user_type favs email review chosen_user_type manager_id manager_paid listings crm last_seen can_boost
  enable_video iam_verified permissions office_location { lat lng } has_daily_rentable iban iban_bank
  vat_number bml_license_number bml_url points_balance
}`;

export const CREATE_USER = /* GraphQL */ `
mutation createUser($phone: String!) {
  User { create(phone: $phone) { user_id } }
}` as Document<'CREATE_USER'>;

export const VERIFY_USER = /* GraphQL */ `
mutation verify($phone: String!, $vcode: String!, $pw: String!, $device_id: String) {
  User { verify(phone: $phone, vcode: $vcode, pw: $pw, device_id: $device_id) { ...AuthUser } }
}
${authUserFieldFragment}` as Document<'VERIFY_USER'>;

export const CHANGE_PASSWORD = /* GraphQL */ `
mutation changePassword($phone: String!, $pw: String!, $npw: String!) {
  User { changePassword(phone: $phone, pw: $pw, npw: $npw) { ...AuthUser } }
}
${authUserFieldFragment}` as Document<'CHANGE_PASSWORD'>;

export const FORGET_PASSWORD = /* GraphQL */ `
mutation forgetPassword($phone: String!) {
  User { forgetPassword(phone: $phone) { user_id } }
}` as Document<'FORGET_PASSWORD'>;

export const UPDATE_FORGET_PASSWORD = /* GraphQL */ `
mutation updateForgetPassword($phone: String!, $vcode: String!, $pw: String!, $device_id: String) {
  User { updateForgetPassword(phone: $phone, vcode: $vcode, pw: $pw, device_id: $device_id) { ...AuthUser } }
}
${authUserFieldFragment}` as Document<'UPDATE_FORGET_PASSWORD'>;

export const LOGIN = /* GraphQL */ `
mutation login($phone: String!, $pw: String!, $device_id: String) {
  User { login(phone: $phone, pw: $pw, device_id: $device_id) { ...AuthUser } }
}
${authUserFieldFragment}` as Document<'LOGIN'>;

export const LOGOUT = /* GraphQL */ `
mutation {
  User { logout { user_id } }
}` as Document<'LOGOUT'>;

export const REQUEST_ACCOUNT_DELETION = /* GraphQL */ `
mutation requestAccountDeletion {
  User { requestAccountDeletion }
}` as Document<'REQUEST_ACCOUNT_DELETION'>;

export const CONFIRM_ACCOUNT_DELETION = /* GraphQL */ `
mutation confirmAccountDeletion($vcode: String!) {
  User { confirmAccountDeletion(vcode: $vcode) }
}` as Document<'CONFIRM_ACCOUNT_DELETION'>;

export const CHECK_VCODE = /* GraphQL */ `
mutation checkVcode($vcode: String!, $phone: String!) {
  User { checkVcode(vcode: $vcode, phone: $phone) }
}` as Document<'CHECK_VCODE'>;

export const GET_USER = /* GraphQL */ `
query {
  User { get { ...User } }
}
${userFragment}` as Document<'GET_USER'>;

export const USER_REVIEWS = /* GraphQL */ `
query reviews($user_id: Int!, $offset: Int) {
  User { reviews(user_id: $user_id, offset: $offset) { reviews { ...Review } total } }
}
${reviewFragment}` as Document<'USER_REVIEWS'>;

export const LISTING_COUNTER = /* GraphQL */ `
query getCounter($where: WhereInput, $polygon: [LocationInput!]) {
  Search { count(where: $where, polygon: $polygon) }
}` as Document<'LISTING_COUNTER'>;

export const GET_PHONES = /* GraphQL */ `
query getPhones($user_id: Int!) {
  User { getPhones(user_id: $user_id) }
}` as Document<'GET_PHONES'>;

export const USER_UPDATE = /* GraphQL */ `
mutation update($data: UpdateUserDataInput!) {
  User { update(data: $data) { ...User } }
}
${userFragment}` as Document<'USER_UPDATE'>;

export const USER_CHANGE_PHONE = /* GraphQL */ `
mutation changePhone($nphone: String!) {
  User { changePhone(nphone: $nphone) { ...User } }
}
${userFragment}` as Document<'USER_CHANGE_PHONE'>;

export const UPDATE_CHANGE_PHONE = /* GraphQL */ `
mutation updateChangePhone($phone: String!, $vcode: String!, $device_id: String) {
  User { updateChangePhone(phone: $phone, vcode: $vcode, device_id: $device_id) { ...AuthUser } }
}
${authUserFragment}` as Document<'UPDATE_CHANGE_PHONE'>;

export const UPDATE_FINANCIAL_SETTINGS = /* GraphQL */ `
mutation updateFinancialSettings($iban: String!, $iban_bank: BanksEnum!, $vat_number: String!) {
  User {
    update(data: { iban: $iban, iban_bank: $iban_bank, vat_number: $vat_number }) { iban iban_bank vat_number }
  }
}` as Document<'UPDATE_FINANCIAL_SETTINGS'>;

export const USER_VERIFY_OFFICE = /* GraphQL */ `
mutation verifyOffice($file: String!, $cert_id: Float) {
  User { verifyOffice(file: $file, cert_id: $cert_id) { ...User } }
}
${userFragment}` as Document<'USER_VERIFY_OFFICE'>;

export const UPDATE_OFFICE_LOCATION = /* GraphQL */ `
mutation updateLocation($lat: Float!, $lng: Float!) {
  Offices { Users { updateLocation(lat: $lat, lng: $lng) } }
}` as Document<'UPDATE_OFFICE_LOCATION'>;

export const REQUEST_USER_REMOVAL = /* GraphQL */ `
mutation {
  Offices { Users { requestUserRemoval } }
}` as Document<'REQUEST_USER_REMOVAL'>;

export const USER_FOLLOW = /* GraphQL */ `
mutation follow($user_id: Int!) {
  User { follow(user_id: $user_id) }
}` as Document<'USER_FOLLOW'>;

export const USER_UNFOLLOW = /* GraphQL */ `
mutation unFollow($user_id: Int!) {
  User { unFollow(user_id: $user_id) }
}` as Document<'USER_UNFOLLOW'>;

export const USER_FOLLOWED = /* GraphQL */ `
query followed($user_id: Int!) {
  User { followed(user_id: $user_id) }
}` as Document<'USER_FOLLOWED'>;

export const USER_BLOCKED = /* GraphQL */ `
query blocked($user_id: Int!) {
  User { blocked(user_id: $user_id) }
}` as Document<'USER_BLOCKED'>;

export const REPORT_USER = /* GraphQL */ `
mutation registerGeneralUserReport(
  $reported_user_id: Int!
  $reason: GeneralUserReportReason!
  $content: String!
) {
  Report {
    registerGeneralUserReport(reported_user_id: $reported_user_id, reason: $reason, content: $content)
  }
}` as Document<'REPORT_USER'>;

export const GET_MY_LISTING = /* GraphQL */ `
query getMyListings($offset: Int!, $type: MyListingType, $sov_campaigned: Boolean, $published: Boolean) {
  Listing {
    getMyListings(offset: $offset, type: $type, sov_campaigned: $sov_campaigned, published: $published) {
      total
      all_total
      for_sale_total
      for_rent_total
      listings { ...Listing }
    }
  }
}
${listingFragment}` as Document<'GET_MY_LISTING'>;

export const GET_MY_EXPIRED_LISTING = /* GraphQL */ `
query expiredListings($from: Int) {
  User { expiredListings(from: $from) { listings { ...ElasticListing } total } }
}
${elasticListingFragment}` as Document<'GET_MY_EXPIRED_LISTING'>;

export const ADD_REGA_USER_ID = /* GraphQL */ `
mutation addREGAUserId($rega_user_id: String!) {
  User { addREGAUserId(rega_user_id: $rega_user_id) }
}` as Document<'ADD_REGA_USER_ID'>;

export const VERIFY_BML_LICENSE = /* GraphQL */ `
mutation verifyBMLLicense($url: String!) {
  User { verifyBMLLicense(url: $url) }
}` as Document<'VERIFY_BML_LICENSE'>;

export const GET_PUBLIC_USER = /* GraphQL */ `
query get($user_id: Int, $phone: String) {
  User { get(user_id: $user_id, phone: $phone) { ...User } }
}
${openUserFragment}` as Document<'GET_PUBLIC_USER'>;

export const GET_REVIEWS_INFO = /* GraphQL */ `
query get($user_id: Int!, $phone: String) {
  User {
    get(user_id: $user_id, phone: $phone) { ...User }
    reviews(user_id: $user_id) { total }
  }
}
fragment User on User { review }` as Document<'GET_REVIEWS_INFO'>;

export const GET_IAM_STATUS = /* GraphQL */ `
query getIAMStatus {
  User { getIAMStatus { full_name id date_of_birth date_of_birth_hijri } }
}` as Document<'GET_IAM_STATUS'>;

export const GET_IAM_URL = /* GraphQL */ `
query ($desired_service: IAM_SERVICES) {
  User { getIAMUrl(desired_service: $desired_service) }
}` as Document<'GET_IAM_URL'>;

export const CHECK_IAM_STATUS_BEFORE_VERIFICATION = /* GraphQL */ `
query checkIAMIdStatus($iam_id: String!) {
  User { checkIAMIdStatusBeforeVerification(iam_id: $iam_id) { continue message_ar message_en } }
}` as Document<'CHECK_IAM_STATUS_BEFORE_VERIFICATION'>;

export const USER_MSGS = /* GraphQL */ `
query msgs {
  User { msgs }
}` as Document<'USER_MSGS'>;

export const USER_UPDATE_LOCATION = /* GraphQL */ `
mutation updateLocation($location: LocationInput) {
  User { updateLocation(location: $location) { ...User } }
}
${userFragment}` as Document<'USER_UPDATE_LOCATION'>;

export const USER_BLOCK = /* GraphQL */ `
mutation block($user_id: Int!) {
  User { block(user_id: $user_id) }
}` as Document<'USER_BLOCK'>;

export const USER_UNBLOCK = /* GraphQL */ `
mutation unBlock($user_id: Int!) {
  User { unBlock(user_id: $user_id) }
}` as Document<'USER_UNBLOCK'>;

export const USER_GENERATE_OTP = /* GraphQL */ `
query generateOTP {
  User { generateOTP }
}` as Document<'USER_GENERATE_OTP'>;
