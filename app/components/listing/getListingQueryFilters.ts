import type { QueryFilters } from '@tanstack/react-query';

/** Returns filters for the queries that load this listing. Each open listing screen has its own query. */
export const getListingQueryFilters = (id: number): QueryFilters => ({
  predicate: ({ queryKey: [name, , listingId] }) => name === 'getById' && listingId === id,
});
