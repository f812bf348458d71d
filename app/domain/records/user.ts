import type { LocationInput } from './listing';

type Maybe<Value> = Value | null;

/** What everybody may know of a user. */
export interface PublicUser {
  user_id: number;
  phone: Maybe<number>;
  name: Maybe<string>;
  img: Maybe<string>;
  about: Maybe<string>;
  create_time: number;
  verified: Maybe<number>;
  status: Maybe<number>;
  ability: Maybe<number>;
  /** 1 for a verified office. */
  type: Maybe<number>;
  /** The tier of the broker package, 0 for none. */
  paid: Maybe<number>;
  /** Not 0 for a user committed to advertising fees. */
  fee: Maybe<number>;
  role: Maybe<number>;
  /** The badges of the apartment, picture and land experts. */
  ae: Maybe<number>;
  pe: Maybe<number>;
  le: Maybe<number>;
  ue: Maybe<number>;
  user_type: Maybe<number>;
  favs: Maybe<number[]>;
  /** How many listings the user has. */
  listings: Maybe<number>;
  /** The average rating. */
  review: Maybe<number>;
  crm: Maybe<number>;
  last_seen: Maybe<number>;
  bml_license_number: Maybe<string>;
  bml_url: Maybe<string>;
}

/** The signed-in user's own record. */
export interface User extends PublicUser {
  msgs: Maybe<number>;
  email: Maybe<string>;
  chosen_user_type: Maybe<string>;
  /** The user's own id for an office manager, another one for an employee. */
  manager_id: Maybe<number>;
  manager_paid: Maybe<number>;
  paid_until: Maybe<number>;
  can_boost: Maybe<number>;
  unique_listings: Maybe<number>;
  iam_verified: Maybe<number>;
  permissions: Maybe<string[]>;
  sub_from: Maybe<number>;
  office_location: Maybe<LocationInput>;
  has_daily_rentable: Maybe<boolean>;
  iban: Maybe<string>;
  iban_bank: Maybe<string>;
  vat_number: Maybe<string>;
  android_intercom_hmac: Maybe<string>;
  /** Hundredths of a riyal. */
  points_balance: Maybe<number>;
  can_sov: Maybe<boolean>;
}

export interface AuthUser {
  user: PublicUser & Pick<User, 'email' | 'has_daily_rentable'>;
  token: string;
}

export interface Review {
  review_id: number;
  reviewer_id: number;
  content: Maybe<string>;
  value: number;
  create_time: number;
  reason: Maybe<string>;
  last_update: Maybe<number>;
}
