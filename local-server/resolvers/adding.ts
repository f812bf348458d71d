/*
 * Tells the client whether a user may add a listing of a category, and which fields, fees and
 * messages the form needs. `getAddingListingConfig` combines the obstacle found for the user with
 * the category's description, while the general rules are constants built once when the module
 * loads.
 */
import type { AddListingPopMessage, Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../context';
import { bookingCategories, categories } from '../market/categories';
import { adFees } from '../market/licensingPages';

/**
 * Stands in when there is no obstacle, so the client gets a popup object in both cases and reads
 * `show`.
 */
const noPopup: AddListingPopMessage = { show: false, buttons: [] };
const BUILDING_FOR_SALE = 7;
const FARM_FOR_SALE = 12;
const BUILDING_FOR_RENT = 16;

/** Returns the popup that explains why a user can't add a listing of this category yet, or undefined. */
function findAddingObstacle(user: ReturnType<typeof requireUser>, category: number) {
  // The checks run in order and the first match wins, so a user sees one popup at a time. An
  // unverified user who wants to sell a building sees the identity popup first, and the fee popup
  // only after verification.
  const { iam_verified, fee, chosen_user_type, manager_id } = user;
  if (!iam_verified) {
    return {
      show: true,
      title_ar: 'توثيق الحساب',
      title_en: 'Verify your account',
      message_ar: 'وثّق هويتك عبر النفاذ الوطني قبل إضافة إعلانك.',
      message_en: 'Verify your identity before you add a listing.',
      buttons: ['VERIFY_IAM_SCREEN', 'EXIT_ADD_LISTING'],
    };
  }
  // Applies only to category 7. A missing fee and a fee of 0 both count as unpaid.
  if (category === BUILDING_FOR_SALE && !fee) {
    return {
      show: true,
      title_ar: 'رسوم الإعلان',
      title_en: 'Advertising fee',
      message_ar: 'تُضاف العمائر بعد سداد رسوم الإعلان.',
      message_en: 'Pay the advertising fee to list a building.',
      buttons: ['FEES_SCREEN', 'EXIT_ADD_LISTING'],
    };
  }
  // Stops marketers without a `manager_id`. Other user types pass, so owners can list a building
  // for rent without an office.
  if (category === BUILDING_FOR_RENT && chosen_user_type === 'marketer' && !manager_id) {
    return {
      show: true,
      title_ar: 'توثيق المكتب',
      title_en: 'Verify your office',
      message_ar: 'إعلانات تأجير العمائر متاحة لملاكها وللمكاتب الموثقة فقط.',
      message_en: 'Only owners and verified offices can list buildings for rent.',
      buttons: ['VERIFY_OFFICE_SCREEN', 'EXIT_ADD_LISTING'],
    };
  }
  if (category === FARM_FOR_SALE) {
    return {
      show: true,
      title_ar: 'بيع المزارع',
      title_en: 'Selling a farm',
      message_ar: 'تأكد من أن الصك يشمل الآبار والمباني.',
      message_en: 'Make sure that the deed covers the wells and buildings.',
      buttons: ['NEXT', 'EXIT_ADD_LISTING'],
    };
  }
  return undefined;
}

/**
 * Shapes one price with a title in both languages, as the `fees` list below expects it.
 */
const fee = (value: number, ar: string, en: string) => ({
  value,
  description: { ar: { title: ar }, en: { title: en } },
});

const agreement = {
  fees: [fee(adFees.rent, 'إعلان إيجار', 'Rental listing'), fee(adFees.sale, 'إعلان بيع', 'Sale listing')],
  notes: {
    ar: ['تُدفع الرسوم مرة واحدة لكل إعلان', 'الأسعار شاملة ضريبة القيمة المضافة'],
    en: ['The fee is paid once for each ad', 'Prices include VAT'],
  },
};

/**
 * `agreement` and `terms` are sent as JSON strings that the client has to parse, while the success
 * messages stay plain objects. Changes to `agreement` must therefore be made before this line
 * runs.
 */
const addingRules = {
  agreement: JSON.stringify(agreement),
  terms: JSON.stringify({ ar: ['بيانات الإعلان صحيحة'], en: ['The listing details are correct'] }),
  success_add_listing_message: {
    marketing_request: { ar: 'أُضيف إعلانك', en: 'Your listing has been added' },
    licensed_listing: { ar: 'نُشر إعلانك المرخص', en: 'Your licensed listing is published' },
  },
};

function findCategory(context: Context, id: number) {
  // Searches normal and booking categories together. If an id were in both lists, the normal
  // category would win.
  const category = [...categories, ...bookingCategories].find((category) => category.id === id);
  if (!category) throw localizedError(context, 'الفئة غير معروفة', 'Category not found');
  return category;
}

export const adding: Resolvers = {
  Configurations: { add_listing_rules: () => addingRules },
  ListingQueries: {
    getAddingListingConfig: (_, { category }, context) => {
      // Runs before the category lookup, so a missing user is reported before an unknown category.
      // Without an obstacle, `allow_adding` is true and the popup is `noPopup`.
      const obstacle = findAddingObstacle(requireUser(context), category);
      return {
        allow_adding: !obstacle,
        add_listing_pop_message: obstacle ?? noPopup,
        category_fields: findCategory(context, category),
        ad_license_number: { show: true, hint: '7200000000', mandatory: false },
      };
    },
  },
};
