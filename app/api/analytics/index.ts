import { AnalyticsGlobalVar, analyticsEvent, getCategoryForAnalytics } from '@/app/core/analytics';
import { CATEGORIES_PLACEHOLDER, citiesDistrictsDirections, type Listing } from '@/app/domain';

// Until the server's categories are loaded, the built-in ones describe the listings.
if (!AnalyticsGlobalVar.normal_categories.length)
  AnalyticsGlobalVar.normal_categories = CATEGORIES_PLACEHOLDER;

type ReportedListing = Pick<Listing, 'id'> &
  Partial<Pick<Listing, 'category' | 'city_id' | 'district_id' | 'direction_id' | 'price'>>;

const currency = 'SAR';

function placeName(names: Record<number, string>, id?: number | null) {
  return id === undefined || id === null ? undefined : (names[id] ?? String(id));
}

function toItems(listings: ReportedListing[]) {
  const { cities, districts, directions } = citiesDistrictsDirections;
  return listings
    .filter(({ id }) => id > 0)
    .map((listing) => {
      const category = getCategoryForAnalytics(Number(listing.category));
      return {
        item_id: `listing_${listing.id}`,
        item_name: 'Listing',
        item_variant: 'listing',
        item_category: category?.ga_listing_type,
        item_category2: category?.ga_property_category,
        item_category3: placeName(cities, listing.city_id),
        item_category4: placeName(districts, listing.district_id),
        item_category5: placeName(directions, listing.direction_id),
        quantity: 1,
      };
    });
}

const asList = (listId: string) => ({ item_list_id: listId, item_list_name: listId });

const loggers = {
  logViewItemList(listings: ReportedListing[], listId: string) {
    AnalyticsGlobalVar.last_list_id = listId;
    analyticsEvent('view_item_list', { ...asList(listId), items: toItems(listings) });
  },
  logSelectItem(listing: ReportedListing, listId = AnalyticsGlobalVar.last_list_id) {
    analyticsEvent('select_item', { ...asList(listId), items: toItems([listing]), content_type: 'listing' });
  },
  logViewItem(listing: ReportedListing, startDate?: string, endDate?: string, value = 0) {
    analyticsEvent('view_item', {
      currency,
      value,
      items: toItems([listing]),
      ...(startDate && { start_date: startDate }),
      ...(endDate && { end_date: endDate }),
    });
  },
  logAddToWishlist(listing: ReportedListing) {
    analyticsEvent('add_to_wishlist', { currency, value: listing.price, items: toItems([listing]) });
  },
  logAddToCart(listing: ReportedListing, value: number) {
    analyticsEvent('add_to_cart', { currency, value, items: toItems([listing]) });
  },
  logBeginCheckout(listing: ReportedListing, value: number, coupon?: string) {
    analyticsEvent('begin_checkout', {
      currency,
      value,
      ...(coupon && { coupon }),
      items: toItems([listing]),
    });
  },
  logAddPaymentInfo(listing: ReportedListing, value: number, paymentType: string, coupon?: string) {
    analyticsEvent('add_payment_info', {
      currency,
      value,
      ...(coupon && { coupon }),
      items: toItems([listing]),
      payment_type: paymentType,
    });
  },
  logPurchase(value: number, transactionId: string, listing?: ReportedListing, coupon?: string) {
    analyticsEvent('purchase', {
      currency,
      value,
      ...(coupon && { coupon }),
      ...(listing && { items: toItems([listing]) }),
      shipping: 0,
      tax: 0,
      transaction_id: transactionId,
    });
  },
};

export const ecensGATracker = () => loggers;
