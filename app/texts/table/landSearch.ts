export const landSearch = {
  external_map: { ar: 'Open in maps', en: 'Open in maps' },
  parcel_info: { ar: 'Property info', en: 'Property info' },
  search_again: { ar: 'Search Again', en: 'Search Again' },
};
