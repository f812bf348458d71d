import { createArabicCounter } from '@/app/texts/createArabicCounter';
import type { Listing, ListingExtendedDetails } from '@/contract/generated/server';
import { createRandom, type Random } from '../random';
import type { Person, StoredListing } from '../records';
import { categoryMarkets, findCategory } from './categories';
import { getLandPlanNumber, PARCELS } from './parcels';
import { findCity, findDistrict } from './places';

// Number of variants of each generated picture: `villa-12.jpg` is the twelfth variant of "villa".
const VARIANTS = 40;
const rooms = ['living', 'majlis', 'bedroom', 'kitchen', 'bathroom'];

function pickPictures(listing: StoredListing, random: Random) {
  const market = categoryMarkets[listing.category];
  const inside = market?.rooms ? rooms : [];
  const start = random.integer(1, VARIANTS);
  const scene = (index: number) => {
    if (index === 0 || !inside.length) return market?.kind ?? 'villa';
    return inside[(index - 1) % inside.length] ?? 'living';
  };
  return Array.from(
    { length: listing.has_img ?? 0 },
    (_, index) => `${scene(index)}-${((start + index * 3) % VARIANTS) + 1}.jpg`,
  );
}

const closings = [
  'للتواصل والمعاينة يرجى الاتصال على الرقم الظاهر في الإعلان.',
  'المعاينة متاحة يوميًا من العصر حتى العشاء.',
  'السعر قابل للتفاوض البسيط بعد المعاينة.',
  'الموقع قريب من المدارس والمساجد والخدمات.',
  'الحي هادئ وقريب من الطرق الرئيسية.',
  'الصك إلكتروني وجاهز للإفراغ.',
];
const features: [keyof Listing, string][] = [
  ['lift', 'مصعد'],
  ['pool', 'مسبح'],
  ['ac', 'مكيفات راكبة'],
  ['car_entrance', 'مدخل سيارة'],
  ['driver', 'غرفة سائق'],
  ['maid', 'غرفة خادمة'],
  ['private_roof', 'سطح خاص'],
  ['special_entrance', 'مدخل خاص'],
  ['basement', 'قبو'],
  ['tent', 'بيت شعر'],
  ['playground', 'ألعاب أطفال'],
];
const bedrooms = createArabicCounter('غرفة نوم', 'غرفتا نوم', 'غرف نوم', 'غرفة نوم');
const livingRooms = createArabicCounter('صالة', 'صالتان', 'صالات', 'صالة');
const bathrooms = createArabicCounter('دورة مياه', 'دورتا مياه', 'دورات مياه', 'دورة مياه');

function pickClosingSentence(category: number, isRent: boolean, random: Random) {
  const index = random.integer(0, closings.length - 1);
  const mentionsDeed = index === 5;
  const mentionsDistrict = index === 3 || index === 4;
  if (mentionsDeed && isRent) return closings[0];
  const market = categoryMarkets[category];
  // Sentences about schools and neighbors only fit homes.
  const isHome = market?.rooms && market.kind !== 'retreat';
  return mentionsDistrict && !isHome ? 'الموقع قريب من الطريق العام.' : closings[index];
}

function createDescription(listing: StoredListing, random: Random) {
  const category = findCategory(listing.category);
  const district = findDistrict(listing.district_id);
  const city = findCity(listing.city_id);
  const place = district ? `حي ${district.ar} في ${city?.ar}` : `${city?.ar}`;
  const parts = [`${category?.ar} في ${place}، المساحة ${listing.area} م².`];
  const beds = listing.beds ?? 0;
  if (beds) {
    const inside = [bedrooms(beds)];
    if (listing.livings) inside.push(livingRooms(listing.livings));
    if (listing.wc) inside.push(bathrooms(listing.wc));
    parts.push(`المكونات: ${inside.join('، ')}.`);
  }
  const extras = features.filter(([field]) => listing[field] === 1).map(([, word]) => word);
  if (extras.length) parts.push(`المزايا: ${extras.slice(0, 5).join('، ')}.`);
  if (listing.street_width) parts.push(`على شارع عرض ${listing.street_width} م.`);
  return [...parts, pickClosingSentence(listing.category, Boolean(category?.is_rent), random)].join('\n');
}

const createNotice = (msg_ar: string, msg_en: string) => ({
  show: Boolean(msg_ar),
  background_color: '#FFF7E0',
  border_color: '#F0C24B',
  text_color: '#6B4E00',
  msg_ar,
  msg_en,
  next_action: null,
});

const UNDER_REVIEW = 3;
const noNotice = createNotice('', '');
const closed = createNotice(
  'هذا الإعلان مغلق ولم يعد متاحًا.',
  'This listing is closed and no longer available.',
);

/** Creates the notices for a listing's visitors and its owner. They depend on its current status. */
function createAlertBox({ status }: StoredListing): StoredListing['alert_box'] {
  const noticeForOthers = status && status !== UNDER_REVIEW ? closed : noNotice;
  return {
    for_searcher: noticeForOthers,
    for_subscriber: noticeForOthers,
    for_listing_owner:
      status === 10
        ? createNotice(
            'انتهى ترخيص الإعلان، جدّده ليظهر إعلانك.',
            'The ad license has expired. Renew it to show your listing.',
          )
        : noNotice,
  };
}

/** Adds the texts, pictures and advertiser to a listing. Called when the listing is read. */
export function addListingContent(listing: StoredListing, people: Map<number, Person>): StoredListing {
  const owner = people.get(listing.user_id);
  const employee = people.get(listing.employee_user_id ?? 0);
  if (!listing.hasGeneratedContent) {
    const random = createRandom(listing.id * 3);
    random.next();
    const imgs = listing.imgs ?? pickPictures(listing, random);
    const generatedContent: Partial<StoredListing> = {
      imgs,
      imgs_desc: imgs.map(() => ''),
      has_img: imgs.length ? 1 : 0,
      content: createDescription(listing, random),
      uri: `/listing/${listing.id}`,
      videos: listing.has_video ? [{ video: 'tour.webm', thumbnail: imgs[0] ?? null }] : [],
      virtual_tour_link:
        categoryMarkets[listing.category]?.rooms && random.chance(0.1) ? `tours/${listing.id}` : null,
      stc_coverage: {
        fourth_generation: true,
        fifth_generation: (listing.district_id || 1) % 3 !== 0,
        fiber: (listing.district_id || 1) % 4 !== 0,
      },
      map_premium_services: [],
      bookable_unit_plans: [],
      advertiser_type: listing.user_type ? 'marketer' : 'owner',
      ad_license_number: random.chance(0.8) ? `71${String(listing.id).padStart(8, '0')}` : null,
      owner_name: owner?.name,
      support_imgs: [],
      support_imgs_desc: [],
      plan_no: getLandPlanNumber(listing.district_id),
      parcel_no: String(1 + (listing.id % PARCELS)),
      show_parcel_info: false,
      services: [],
    };
    for (const [field, value] of Object.entries(generatedContent)) {
      const key = field as keyof StoredListing;
      if (listing[key] === undefined || key === 'has_img') Object.assign(listing, { [key]: value });
    }
    listing.hasGeneratedContent = true;
  }
  listing.alert_box = createAlertBox(listing);
  listing.employee = employee && { phone: employee.phone, name: employee.name, img: employee.img };
  if (owner) {
    const { user_id, phone, name, img, type, paid, fee, review, iam_verified } = owner;
    listing.user = { user_id, phone, name, img, type, paid, fee, review, iam_verified };
    listing.subscription = paid ? { phones: [String(phone)], about: owner.about, name, img } : null;
  }
  return listing;
}

const arrivalHours = [14, 15, 16];

export function createExtendedDetails(listing: StoredListing): ListingExtendedDetails {
  const random = createRandom(listing.id * 5);
  random.next();
  const category = findCategory(listing.category);
  const details: Record<string, unknown> = {};
  for (const field of category?.extended_fields ?? []) details[field] = random.chance(0.5) ? 1 : 0;
  const set = (field: string, value: unknown) => {
    if (field in details) details[field] = value;
  };
  set('ac_type', random.pick(['central', 'window', 'split']));
  set('project_name', null);
  set('apartment_in_project', 0);
  set('external_area', listing.area);
  set('internal_area', Math.round(listing.area * 0.85));
  set('insurance', random.pick([0, 300, 500, 1000]));
  set('capacity', random.pick([4, 6, 10, 20, 30]));
  for (const field of [
    'master_bedroom_count',
    'guestsrooms_count',
    'driversrooms_count',
    'other_rooms_count',
  ]) {
    set(field, random.integer(0, 2));
  }
  const beds = listing.beds ?? 0;
  // This field accepts at most five bedrooms.
  set('bedrooms_count', beds > 5 ? null : beds);
  set('apartments_count', listing.apts ?? 0);
  set('floors_count', random.integer(1, 3));
  if (listing.daily_rentable) {
    const isRefundable = random.chance(0.6);
    Object.assign(details, {
      daily_renting_refundable: isRefundable ? 1 : 0,
      daily_renting_designated_gender: random.pick(['families', 'families', 'all']),
      minimum_booking_days: random.pick([1, 1, 1, 2, 3]),
      check_in_hour: random.pick(arrivalHours),
      check_out_hour: random.pick([11, 12]),
      last_time_to_book: 22,
      // In days.
      daily_renting_grace_period: isRefundable ? random.pick([2, 3, 7]) : 0,
      daily_renting_booking_conditions: 'يُرجى الهدوء بعد الساعة 11 مساءً.',
    });
  }
  return details;
}
