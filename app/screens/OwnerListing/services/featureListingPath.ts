/** Path of the web page where owners pay to feature a listing. */
export const FEATURE_LISTING_PATH = '/add-featured';
