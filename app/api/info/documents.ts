import type { Document } from '@/contract/document';

const categoryFields = /* GraphQL */ `
  id ar en is_rent order commercial fields search extended_fields ga_listing_type ga_property_category
`;

export const CONFIGURATIONS = /* GraphQL */ `
query configurations {
  Info {
    configurations {
      enable_whatsapp_chat
      national_day
      show_rega_user_id_button_in_profile_screen
      generic_banner
      allow_all_users_to_list_other_users_searches
      allow_daily_rent_messaging
      generic_loan_application
      third_party_appraisals_config { enabled partner_id cities }
      private_listings_config {
        adding_info
        enabled
        duration_options
        categories { id name_ar name_en starting_price }
      }
      red_projects { enabled cities }
      supports_settings {
        customer_support { provider whatsapp_link }
        licensing_support { provider whatsapp_link }
      }
    }
  }
}` as Document<'CONFIGURATIONS'>;

export const CATEGORIES_FIELDS = /* GraphQL */ `
query categoriesFields {
  Info {
    configurations {
      categories_fields {
        ${categoryFields}
      }
    }
  }
}` as Document<'CATEGORIES_FIELDS'>;

export const BOOKING_CATEGORIES_FIELDS = /* GraphQL */ `
query bookingCategoriesFields {
  Info {
    configurations {
      booking_categories_fields {
        ${categoryFields}
      }
    }
  }
}` as Document<'BOOKING_CATEGORIES_FIELDS'>;

export const APP_VERSION = /* GraphQL */ `
query appVersion($type: AppType!) {
  Info { appVersion(type: $type) { version required last_update_time } }
}` as Document<'APP_VERSION'>;
