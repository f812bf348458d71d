import { isDailyRentCategories } from '../helpers/listings';

/** What analytics calls the category of a listing. */
export interface AnalyticsCategory {
  id: number;
  ga_listing_type?: string | null;
  ga_property_category?: string | null;
}

interface GlobalVar {
  /** The list that was last reported as viewed. */
  last_list_id: string;
  /** Both lists are kept up to date by whoever loads the categories. */
  normal_categories: readonly AnalyticsCategory[];
  booking_categories: readonly AnalyticsCategory[];
}

export const AnalyticsGlobalVar: GlobalVar = {
  last_list_id: '',
  normal_categories: [],
  booking_categories: [],
};

/** How an event names the category that it is about. */
export const categoryParams = (category?: AnalyticsCategory) => ({
  listing_type: category?.ga_listing_type,
  property_category: category?.ga_property_category,
});

export const getAnalyticsCategoriesFieldsFromId = (id: number) =>
  AnalyticsGlobalVar.normal_categories.find((category) => category.id === id);

export const getBookableAnalyticsCategoryFieldsFromId = (id: number) =>
  AnalyticsGlobalVar.booking_categories.find((category) => category.id === id);

export const getCategoryForAnalytics = (id: number, mapMode?: string) =>
  mapMode === 'daily_rent' || isDailyRentCategories(id)
    ? getBookableAnalyticsCategoryFieldsFromId(id)
    : getAnalyticsCategoriesFieldsFromId(id);
