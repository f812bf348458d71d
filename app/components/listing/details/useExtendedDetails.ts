import { type Query, useIsFetching, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { getExtendedListingDetails } from '@/app/api/listing';
import { toRequestState } from '@/app/components/lists';
import { fields as allFields, extendedPageFields, formatExtendedDetails } from '@/app/domain';
import { useCachedCategory } from '../useCachedCategory';

export interface ExtendedDetailsOptions {
  categoryId: number;
  listingId?: number;
  /** Called if the category has no extended fields. */
  onEmpty?: () => void;
}

const noRows = { extendedArea: [], extendedOther: [], dailyRentFields: [] };
const definitions = ['getCategoriesFields', 'getBookingCategoriesFields'];
const isDefinition = ({ queryKey }: Query) => definitions.includes(String(queryKey[0]));

export const extendedDetailsQuery = (id: number) => ({
  queryKey: ['extendedListingDetails', id],
  queryFn: () => getExtendedListingDetails(id),
  staleTime: 60000,
});

/**
 * Loads the extended details of a listing and groups them into areas, other fields, and rules for daily rent.
 */
export function useExtendedDetails({ categoryId, listingId = 0, onEmpty }: ExtendedDetailsOptions) {
  const queryClient = useQueryClient();
  const category = useCachedCategory(categoryId);
  const extendedKeys = category?.extended_fields;
  const fields = useMemo(
    () => extendedPageFields.filter(({ id }) => extendedKeys?.includes(id)),
    [extendedKeys],
  );

  // Whether the category definitions are loading. On the first render, `useIsFetching` wrongly returns 0, so
  // the effect below also checks `queryClient.isFetching` before it calls `onEmpty`.
  const loading = useIsFetching({ predicate: isDefinition });
  const reportEmpty = useEffectEvent(() => onEmpty?.());
  useEffect(() => {
    const isReady = !loading && !queryClient.isFetching({ predicate: isDefinition });
    if (isReady && !extendedKeys?.length) reportEmpty();
  }, [loading, extendedKeys, queryClient]);

  const query = useQuery({ ...extendedDetailsQuery(listingId), enabled: Boolean(listingId) });
  const { data: details } = query;
  const rows = useMemo(
    () => (details ? formatExtendedDetails(details, allFields, extendedKeys ?? []) : noRows),
    [details, extendedKeys],
  );

  return {
    /** Null if the listing has no extended details. */
    details,
    extendedKeys,
    request: toRequestState(query, 'listing_not_loaded'),
    fieldsLoading: query.isFetching && !details,
    refetch: query.refetch,
    fields,
    areaExtendedFields: rows.extendedArea,
    otherExtendedFields: rows.extendedOther,
    dailyRentFields: rows.dailyRentFields,
  };
}
