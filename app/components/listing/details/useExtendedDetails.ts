import { type Query, useIsFetching, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { getExtendedListingDetails } from '@/app/api/listing';
import { toRequestState } from '@/app/components/lists';
import { fields as allFields, extendedPageFields, formatExtendedDetails } from '@/app/domain';
import { useListingCategory } from '../useListingCategory';

export interface ExtendedListing {
  categoryId: number;
  listingId?: number;
  /** The category has no extended fields. */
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

/** Reads and splits what an owner may tell beyond the listing's own fields. */
export function useExtendedDetails({ categoryId, listingId = 0, onEmpty }: ExtendedListing) {
  const queryClient = useQueryClient();
  const category = useListingCategory(categoryId);
  const extendedKeys = category?.extended_fields;
  const fields = useMemo(
    () => extendedPageFields.filter(({ id }) => extendedKeys?.includes(id)),
    [extendedKeys],
  );

  // An empty list means nothing as long as the definitions are on their way. The hook
  // alone would say at the first drawing that nothing is.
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
    /** Null for a listing without any. */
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
