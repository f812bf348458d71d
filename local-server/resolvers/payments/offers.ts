/*
 * Defines the fees, office packages and subscription terms that users can see, with texts in both
 * languages. The fees and base packages are fixed data shared by all requests, and
 * `getPackagesForUser` adds what depends on the user's current package and language. The type
 * numbers here must agree with the keys of the paid services, which decide what a payment
 * provides.
 */
import type { FeeDefinition, OfficePackage } from '@/contract/generated/server';
import { type Context, requireUser } from '../../context';

/**
 * One language's half of a description: a heading and its bullet points.
 */
interface Wording {
  title: string;
  features: string[];
}

/**
 * Descriptions are plain strings in the API, so both languages travel in one JSON text that the
 * client has to parse.
 */
const toDescriptionJson = (ar: Wording, en: Wording) => JSON.stringify({ ar, en });

/**
 * Each `transaction_type` (4, 5 and 25) is also a key among the paid services. Changing it in one
 * place alone would break the link between the fee and what paying it does.
 */
export const feeDefinitions: FeeDefinition[] = [
  {
    name_ar: 'عمولة البيع',
    name_en: 'Sale commission',
    description: toDescriptionJson(
      { title: 'عمولة بيع عقار', features: ['تُسدد بعد إتمام البيع', 'عن كل إعلان بيع'] },
      {
        title: 'Commission on a sale',
        features: ['Paid once the sale is completed', 'For each sale listing'],
      },
    ),
    transaction_type: 4,
    transaction_category: 2,
    value: 1500,
  },
  {
    name_ar: 'عمولة التأجير',
    name_en: 'Rent commission',
    description: toDescriptionJson(
      { title: 'عمولة تأجير عقار', features: ['تُسدد بعد توقيع العقد', 'عن كل إعلان تأجير'] },
      {
        title: 'Commission on a lease',
        features: ['Paid once the lease is signed', 'For each rental listing'],
      },
    ),
    transaction_type: 5,
    transaction_category: 2,
    value: 500,
  },
  {
    name_ar: 'رسوم الإعلان',
    name_en: 'Advertising fee',
    description: toDescriptionJson(
      { title: 'رسوم إعلان عقار', features: ['تتيح إضافة إعلانات العمائر', 'سارية لمدة سنة'] },
      { title: 'Fee for a listing', features: ['Lets you list buildings', 'Valid for one year'] },
    ),
    transaction_type: 25,
    transaction_category: 2,
    value: 250,
  },
];

/**
 * The tier becomes the package type and also the number of web features, so tier 3 gets 3.
 * `limits` holds users first and boosts second.
 */
const createPackage = (
  tier: number,
  name: string,
  limits: [number, number],
  value: number,
  texts: string,
): OfficePackage => {
  // The boost limit is used twice: [5, 20] gives 5 users, 20 boosts and 20 for `max_high_pr`.
  const [max_users, max_boosts] = limits;
  return {
    max_users,
    max_boosts,
    max_high_pr: max_boosts,
    max_web_featured: tier,
    name,
    description: texts,
    sub_pkg_category: 1,
    sub_pkg_type: tier,
    status: 1,
    value,
  };
};

/**
 * Tiers must rise with the value of the package, because `getPackagesForUser` compares them as
 * numbers. The same tier is the transaction type of the purchase and is stored as the user's
 * `paid`. The limits are repeated in the description texts, so change both together.
 */
export const officePackages = [
  createPackage(
    1,
    'الوسيط المشترك',
    [1, 5],
    900,
    toDescriptionJson(
      { title: 'مشترك', features: ['إعلانات دون رسوم', 'ترقية 5 إعلانات شهريًا', 'الرد على طلبات العقار'] },
      {
        title: 'Subscribed',
        features: ['No listing fees', 'Promote 5 listings a month', 'Reply to property requests'],
      },
    ),
  ),
  createPackage(
    2,
    'الوسيط المميز',
    [5, 20],
    2400,
    toDescriptionJson(
      { title: 'مميز', features: ['كل مزايا المشترك', 'ترقية 20 إعلانًا شهريًا', 'مكتب حتى 5 مستخدمين'] },
      {
        title: 'Premium',
        features: ['Everything in Subscribed', 'Promote 20 listings a month', 'An office of up to 5 users'],
      },
    ),
  ),
  createPackage(
    3,
    'الوسيط المحترف',
    [20, 60],
    6000,
    toDescriptionJson(
      {
        title: 'محترف',
        features: ['كل مزايا المميز', 'ترقية 60 إعلانًا شهريًا', 'مكتب حتى 20 مستخدمًا', 'حملات إعلانية'],
      },
      {
        title: 'Professional',
        features: [
          'Everything in Premium',
          'Promote 60 listings a month',
          'An office of up to 20 users',
          'Campaigns',
        ],
      },
    ),
  ),
];

/**
 * Tier of the package that carries the special offer.
 */
const PREMIUM = 2;

/** Returns the packages for a user. Packages below the user's current one are disabled. */
export function getPackagesForUser(context: Context): OfficePackage[] {
  const { paid } = requireUser(context);
  // Without a package the tier is 0, which is below all packages and leaves every one enabled.
  const tier = paid ?? 0;
  const note =
    context.language === 'ar'
      ? 'الأسعار شاملة ضريبة القيمة المضافة، لمدة سنة'
      : 'Prices include VAT, for one year';
  // For a user on tier 2, package 2 gives `renew` and package 3 gives `upgrade`. Package 1 also
  // gives `upgrade`, but it is disabled by the `enabled` flag. Without a package, all three give
  // `next`.
  const getAction = (type: number) => {
    if (!tier) return 'next';
    return type === tier ? 'renew' : 'upgrade';
  };
  // Copies each package, so the values for this user don't end up in the shared list. The three
  // offer numbers belong together: 2400 - 500 = 1900 for the premium package. The others have no
  // new price and an offer of 0.
  return officePackages.map((officePackage) => ({
    ...officePackage,
    adding_user_fees: 200,
    category_name: 'subscription',
    enabled: officePackage.sub_pkg_type >= tier,
    new_value: officePackage.sub_pkg_type === PREMIUM ? 1900 : null,
    offer_value: officePackage.sub_pkg_type === PREMIUM ? 500 : 0,
    action: getAction(officePackage.sub_pkg_type),
    note,
  }));
}

/**
 * Packed as JSON with both languages, like the descriptions above.
 */
export const subscriptionTerms = JSON.stringify({
  ar: {
    title: 'شروط الاشتراك',
    content: 'يبدأ الاشتراك من يوم السداد ولمدة سنة، ولا تُسترد قيمته بعد استخدام أي من مزاياه.',
  },
  en: {
    title: 'Subscription terms',
    content:
      'A subscription runs for one year from the day of payment. It is not refundable once any of its benefits has been used.',
  },
});
