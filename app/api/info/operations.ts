import type { CategoryFields } from '@/app/domain';
import { ask } from '../ask';
import {
  APP_VERSION,
  BOOKING_CATEGORIES_FIELDS,
  CATEGORIES_FIELDS,
  CONFIGURATIONS,
} from '../shared/documents';

type Maybe<Value> = Value | null;
type SupportChannel = Maybe<{ provider: Maybe<string>; whatsapp_link: Maybe<string> }>;

/** What the server switches on and off while the app is installed. */
export interface Configurations {
  enable_whatsapp_chat: Maybe<boolean>;
  national_day: Maybe<boolean>;
  show_rega_user_id_button_in_profile_screen: Maybe<boolean>;
  /** A JSON text. */
  generic_banner: Maybe<string>;
  allow_all_users_to_list_other_users_searches: Maybe<boolean>;
  allow_daily_rent_messaging: Maybe<boolean>;
  generic_loan_application: Maybe<string>;
  third_party_appraisals_config: Maybe<{
    enabled: Maybe<boolean>;
    partner_id: Maybe<number>;
    cities: Maybe<number[]>;
  }>;
  private_listings_config: Maybe<{
    adding_info: Maybe<string>;
    enabled: Maybe<boolean>;
    duration_options: Maybe<number[]>;
    categories: Maybe<
      { id: number; name_ar: Maybe<string>; name_en: Maybe<string>; starting_price: Maybe<number> }[]
    >;
  }>;
  red_projects: Maybe<{ enabled: Maybe<boolean>; cities: Maybe<number[]> }>;
  supports_settings: Maybe<{ customer_support: SupportChannel; licensing_support: SupportChannel }>;
}

export interface AppVersionInfo {
  version: string;
  required: boolean;
  last_update_time: number | null;
}

const path = ['Info', 'configurations'] as const;

export const configurations = () => ask<Configurations>('open', path, CONFIGURATIONS);

export async function getCategoriesFields() {
  const answer = await ask<{ categories_fields: CategoryFields[] | null }>('open', path, CATEGORIES_FIELDS);
  return answer?.categories_fields ?? null;
}

export async function getBookingCategoriesFields() {
  const answer = await ask<{ booking_categories_fields: CategoryFields[] | null }>(
    'open',
    path,
    BOOKING_CATEGORIES_FIELDS,
  );
  return answer?.booking_categories_fields ?? null;
}

export const appVersion = (type: 'android' | 'android_hms') =>
  ask<AppVersionInfo>('open', ['Info', 'appVersion'], APP_VERSION, { type });
