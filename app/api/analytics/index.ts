import { AnalyticsGlobalVar, analyticsEvent, getCategoryForAnalytics } from '@/app/core/analytics';
import { CATEGORIES_PLACEHOLDER, type Listing } from '@/app/domain';

// Until the server's categories are loaded, the built-in ones describe the listings.
if (!AnalyticsGlobalVar.normal_categories.length) {
  AnalyticsGlobalVar.normal_categories = CATEGORIES_PLACEHOLDER;
}

export type ReportedListing = Pick<Listing, 'id'> &
  Partial<Pick<Listing, 'category' | 'city_id' | 'district_id' | 'direction_id' | 'price'>>;

const currency = 'SAR';

function placeName(names: Record<number, string>, id?: number | null) {
  return id === undefined || id === null ? undefined : (names[id] ?? String(id));
}

async function toItems(listings: ReportedListing[]) {
  // Thousands of names, for which no start should wait.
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
        item_category3: placeName(cities, listing.city_id),
        item_category4: placeName(districts, listing.district_id),
        item_category5: placeName(directions, listing.direction_id),
        quantity: 1,
      };
    });
}

function report(event: string, listings: ReportedListing[], params: Record<string, unknown>) {
  toItems(listings).then(
    (items) => analyticsEvent(event, { ...params, items }),
    // Without the names there is no connection for the report either.
    () => undefined,
  );
}

const asList = (listId: string) => ({ item_list_id: listId, item_list_name: listId });

const loggers = {
  logViewItemList(listings: ReportedListing[], listId: string) {
    AnalyticsGlobalVar.last_list_id = listId;
    report('view_item_list', listings, asList(listId));
  },
  logSelectItem(listing: ReportedListing, listId = AnalyticsGlobalVar.last_list_id) {
    report('select_item', [listing], { ...asList(listId), content_type: 'listing' });
  },
  logViewItem(listing: ReportedListing, startDate?: string, endDate?: string, value = 0) {
    report('view_item', [listing], {
      currency,
      value,
      ...(startDate && { start_date: startDate }),
      ...(endDate && { end_date: endDate }),
    });
  },
  logAddToWishlist(listing: ReportedListing) {
    report('add_to_wishlist', [listing], { currency, value: listing.price });
  },
  logAddToCart(listing: ReportedListing, value: number) {
    report('add_to_cart', [listing], { currency, value });
  },
  logBeginCheckout(listing: ReportedListing, value: number, coupon?: string) {
    report('begin_checkout', [listing], {
      currency,
      value,
      ...(coupon && { coupon }),
    });
  },
  logAddPaymentInfo(listing: ReportedListing, value: number, paymentType: string, coupon?: string) {
    report('add_payment_info', [listing], {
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
    if (listing) report('purchase', [listing], purchase);
    else analyticsEvent('purchase', purchase);
  },
};

export const ecensGATracker = () => loggers;
