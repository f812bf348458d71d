import { AnalyticsGlobalVar, analyticsEvent, getCategoryForAnalytics } from '@/app/core/analytics';
import { CATEGORIES_PLACEHOLDER, type Listing } from '@/app/domain';

// Uses the built-in categories until the server's categories are loaded.
if (!AnalyticsGlobalVar.normal_categories.length) {
  AnalyticsGlobalVar.normal_categories = CATEGORIES_PLACEHOLDER;
}

export type ReportedListing = Pick<Listing, 'id'> &
  Partial<Pick<Listing, 'category' | 'city_id' | 'district_id' | 'direction_id' | 'price'>>;

const currency = 'SAR';

function getPlaceName(names: Record<number, string>, id?: number | null) {
  return id === undefined || id === null ? undefined : (names[id] ?? String(id));
}

async function toAnalyticsItems(listings: ReportedListing[]) {
  // Imported on demand: the thousands of place names would slow down the start of the app.
  const { citiesDistrictsDirections } = await import('@/app/domain/places/placeNames');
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
        item_category3: getPlaceName(cities, listing.city_id),
        item_category4: getPlaceName(districts, listing.district_id),
        item_category5: getPlaceName(directions, listing.direction_id),
        quantity: 1,
      };
    });
}

function logListingEvent(event: string, listings: ReportedListing[], params: Record<string, unknown>) {
  toAnalyticsItems(listings).then(
    (items) => analyticsEvent(event, { ...params, items }),
    // Send no event if the place names fail to load. This usually means that there is no connection, so the
    // event couldn't be sent either.
    () => undefined,
  );
}

const toListParams = (listId: string) => ({ item_list_id: listId, item_list_name: listId });

const loggers = {
  logViewItemList(listings: ReportedListing[], listId: string) {
    AnalyticsGlobalVar.last_list_id = listId;
    logListingEvent('view_item_list', listings, toListParams(listId));
  },
  logSelectItem(listing: ReportedListing, listId = AnalyticsGlobalVar.last_list_id) {
    logListingEvent('select_item', [listing], { ...toListParams(listId), content_type: 'listing' });
  },
  logViewItem(listing: ReportedListing, startDate?: string, endDate?: string, value = 0) {
    logListingEvent('view_item', [listing], {
      currency,
      value,
      ...(startDate && { start_date: startDate }),
      ...(endDate && { end_date: endDate }),
    });
  },
  logAddToWishlist(listing: ReportedListing) {
    logListingEvent('add_to_wishlist', [listing], { currency, value: listing.price });
  },
  logAddToCart(listing: ReportedListing, value: number) {
    logListingEvent('add_to_cart', [listing], { currency, value });
  },
  logBeginCheckout(listing: ReportedListing, value: number, coupon?: string) {
    logListingEvent('begin_checkout', [listing], {
      currency,
      value,
      ...(coupon && { coupon }),
    });
  },
  logAddPaymentInfo(listing: ReportedListing, value: number, paymentType: string, coupon?: string) {
    logListingEvent('add_payment_info', [listing], {
      currency,
      value,
      ...(coupon && { coupon }),
      payment_type: paymentType,
    });
  },
  logPurchase(value: number, transactionId: string, listing?: ReportedListing, coupon?: string) {
    const purchase = {
      currency,
      value,
      ...(coupon && { coupon }),
      shipping: 0,
      tax: 0,
      transaction_id: transactionId,
    };
    if (listing) logListingEvent('purchase', [listing], purchase);
    else analyticsEvent('purchase', purchase);
  },
};

export const ecensGATracker = () => loggers;
