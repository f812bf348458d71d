/*
 * Supplies the app's version and its remote configuration: category fields, feature switches,
 * texts and support links. Most values are fixed. The request's language selects the private
 * listing texts, and its origin is used to build the support links. The categories for private
 * listings are also exported, so other modules can apply the same list and lowest prices.
 */
import type { Resolvers } from '@/contract/generated/server';
import { bookingCategories, categories } from '../market/categories';
import { nowInSeconds } from '../world';

/**
 * Sent as a JSON string, so the contract's types don't check its shape. All three switches are
 * off.
 */
const banner = {
  enable: false,
  show_bar: false,
  show_icon: false,
  ar: { bar_text: '', bar_text_color: '#FFFFFF', icon_on_map_png: '', message: { title: '', text: '' } },
  en: { bar_text: '', bar_text_color: '#FFFFFF', icon_on_map_png: '', message: { title: '', text: '' } },
};

/**
 * Keyed by the request's language. Both languages should keep the same fields, since only one of
 * them is sent and nothing here fills in a missing text from the other.
 */
const privateListings = {
  ar: {
    title: 'إعلان خاص',
    info: 'يصل إعلانك إلى المشترين الجادين دون أن يظهر للجميع.',
    features_title: 'المزايا',
    features: ['لا يظهر الإعلان في البحث العام', 'نتواصل مع المشترين نيابة عنك'],
    terms_title: 'الشروط',
    terms: ['أن تكون مالك العقار أو وكيله', 'أن يكون الصك إلكترونيًا'],
    categories_info: 'أقل سعر مقبول حسب نوع العقار',
  },
  en: {
    title: 'Private listing',
    info: 'Your listing reaches serious buyers without being shown to everyone.',
    features_title: 'Benefits',
    features: ["The listing doesn't appear in public searches", 'We contact buyers on your behalf'],
    terms_title: 'Terms',
    terms: ['You own the property or act for its owner', 'The deed is electronic'],
    categories_info: 'Lowest accepted price by property type',
  },
};

/** Categories allowed for private listings, with their lowest prices. */
export const privateListingCategories = [
  { id: 3, name_ar: 'فيلا للبيع', name_en: 'Villa for sale', starting_price: 3000000 },
  { id: 2, name_ar: 'أرض للبيع', name_en: 'Land for sale', starting_price: 5000000 },
  { id: 7, name_ar: 'عمارة للبيع', name_en: 'Building for sale', starting_price: 8000000 },
];

export const info: Resolvers = {
  InfoQueries: {
    // Calculated on each request, so the last update is always 20 days (1,728,000 seconds) ago.
    appVersion: () => ({ version: '3.1.63', required: false, last_update_time: nowInSeconds() - 86400 * 20 }),
    // The banner and `adding_info` are serialized to strings, while the other settings are sent as
    // objects. `adding_info` contains one language only, whereas the banner and the financing
    // texts carry both and leave the choice to the client.
    configurations: (_, __, { origin, language }) => ({
      categories_fields: categories,
      booking_categories_fields: bookingCategories,
      enable_whatsapp_chat: true,
      national_day: false,
      show_rega_user_id_button_in_profile_screen: true,
      generic_banner: JSON.stringify(banner),
      allow_all_users_to_list_other_users_searches: true,
      allow_daily_rent_messaging: true,
      generic_loan_application: 'CALCULATOR',
      third_party_appraisals_config: { enabled: true, partner_id: 1, cities: [21, 66, 18] },
      private_listings_config: {
        adding_info: JSON.stringify(privateListings[language]),
        enabled: true,
        duration_options: [1, 3, 6],
        categories: privateListingCategories,
      },
      red_projects: { enabled: true, cities: [21, 66] },
      supports_settings: {
        customer_support: { provider: 'whatsapp', whatsapp_link: `${origin}/site/help/support` },
        licensing_support: { provider: 'whatsapp', whatsapp_link: `${origin}/site/help/licensing` },
      },
      financing_texts: {
        promotional_text: { ar: 'احسب تمويلك العقاري الآن', en: 'Calculate your mortgage now' },
        button_text: { ar: 'اطلب التمويل', en: 'Apply for financing' },
        financing_card_text: { ar: 'تمويل عقاري', en: 'Home financing' },
        financing_card_sub_text: { ar: 'أقساط تناسب دخلك', en: 'Installments that suit your income' },
        financing_card_button: { ar: 'ابدأ', en: 'Start' },
      },
    }),
  },
};
