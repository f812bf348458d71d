/** Where the web site sells a place among the featured listings. */
export const FEATURING_PAGE = '/add-featured';
