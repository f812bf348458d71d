import { isDailyRentCategories } from '../helpers/listings';

/** A listing category with the names that analytics uses for it. */
export interface AnalyticsCategory {
  id: number;
  ga_listing_type?: string | null;
  ga_property_category?: string | null;
}

interface AnalyticsState {
  /** Id of the list in the last `view_item_list` event, for example the search results. */
  last_list_id: string;
  /**
   * The categories for sale and long-term rent, set by `useCategories`. The categories for daily rent are in
   * `booking_categories`, set by `useBookingCategories`.
   */
  normal_categories: readonly AnalyticsCategory[];
  booking_categories: readonly AnalyticsCategory[];
}

export const AnalyticsGlobalVar: AnalyticsState = {
  last_list_id: '',
  normal_categories: [],
  booking_categories: [],
};

/** Returns the event params that describe a listing's category. */
export const toAnalyticsCategoryParams = (category?: AnalyticsCategory) => ({
  listing_type: category?.ga_listing_type,
  property_category: category?.ga_property_category,
});

export const getAnalyticsCategoriesFieldsFromId = (categoryId: number) =>
  AnalyticsGlobalVar.normal_categories.find((category) => category.id === categoryId);

export const getBookableAnalyticsCategoryFieldsFromId = (categoryId: number) =>
  AnalyticsGlobalVar.booking_categories.find((category) => category.id === categoryId);

export const getCategoryForAnalytics = (categoryId: number, mapMode?: string) =>
  mapMode === 'daily_rent' || isDailyRentCategories(categoryId)
    ? getBookableAnalyticsCategoryFieldsFromId(categoryId)
    : getAnalyticsCategoriesFieldsFromId(categoryId);
