import { type Query, useIsFetching, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { getExtendedListingDetails, upsertExtendedListing } from '@/app/api/listing';
import { useOrder } from '@/app/components';
import { useListingCategory } from '@/app/components/listing';
import { requestOf } from '@/app/components/lists';
import {
  fields as allFields,
  dailyRentExtendedKeys,
  extendedPageFields,
  formatExtendedDetails,
  type ListingExtendedDetails,
} from '@/app/domain';

interface ExtendedListing {
  categoryId: number;
  listingId?: number;
  /** The category has no extended fields. */
  onEmpty?: () => void;
}

type FieldValues = Partial<ListingExtendedDetails>;

interface Changes {
  values?: FieldValues;
  isRefundable?: boolean;
}

const initialValues: FieldValues = {
  master_bedroom_count: 1,
  floors_count: 1,
  internal_area: 0,
  external_area: 0,
};
const noRows = { extendedArea: [], extendedOther: [], dailyRentFields: [] };
const definitions = ['getCategoriesFields', 'getBookingCategoriesFields'];
const isDefinition = ({ queryKey }: Query) => definitions.includes(String(queryKey[0]));

export const extendedDetailsQuery = (id: number) => ({
  queryKey: ['extendedListingDetails', id],
  queryFn: () => getExtendedListingDetails(id),
  staleTime: 60000,
});

/** Reads, splits and saves what an owner may tell beyond the listing's own fields. */
export function useExtendedListing({ categoryId, listingId = 0, onEmpty }: ExtendedListing) {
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

  // What the user has changed stays, whatever answer comes later.
  const [changes, setChanges] = useState<Record<number, Changes>>({});
  const { values, isRefundable } = changes[listingId] ?? {};
  const change = (made: Changes) =>
    setChanges((all) => ({ ...all, [listingId]: { ...all[listingId], ...made } }));
  const fieldValues: FieldValues = { ...(details ?? initialValues), ...values };
  const isFreeCancelation = isRefundable ?? Boolean(Number(details?.daily_renting_grace_period));
  const setFieldValues = (next: FieldValues) => {
    const isChanged = ([key, value]: [string, unknown]) => value !== fieldValues[key as keyof FieldValues];
    change({ values: { ...values, ...Object.fromEntries(Object.entries(next).filter(isChanged)) } });
  };

  const { order: submit, isPending } = useOrder(
    'upsertListingDetail',
    async (id: number, onSuccess?: () => void, onError?: () => void) => {
      const sent: readonly string[] = [...(extendedKeys ?? []), ...dailyRentExtendedKeys];
      const details = Object.fromEntries(Object.entries(fieldValues).filter(([key]) => sent.includes(key)));
      const saved = await upsertExtendedListing({ id, details }).catch(() => null);
      if (!saved) return onError?.();
      await queryClient.invalidateQueries({ queryKey: ['extendedListingDetails', id] });
      onSuccess?.();
    },
  );

  return {
    request: requestOf(query),
    fieldsLoading: query.isFetching && !details,
    /** Nothing is to be saved before. A listing without details is loaded too. */
    isLoaded: details !== undefined,
    refetch: query.refetch,
    upsertLoading: isPending,
    fields,
    fieldValues,
    setFieldValues,
    areaExtendedFields: rows.extendedArea,
    otherExtendedFields: rows.extendedOther,
    dailyRentFields: rows.dailyRentFields,
    isFreeCancelation,
    setIsFreeCancelation: (isOn: boolean) => change({ isRefundable: isOn }),
    submit,
  };
}
