import { useRef, useState } from 'react';
import { upsertExtendedListing } from '@/app/api/listing';
import { useForm } from '@/app/components/form';
import { queryClient } from '@/app/core/queryClient';
import { dailyRentExtendedKeys, type ListingExtendedDetails } from '@/app/domain';
import { type ExtendedDetailsOptions, extendedDetailsQuery, useExtendedDetails } from './useExtendedDetails';

type FieldValues = Partial<ListingExtendedDetails>;

const initialValues: FieldValues = {
  master_bedroom_count: 1,
  floors_count: 1,
  internal_area: 0,
  external_area: 0,
};

/** Loads the extended details of a listing into a form and saves the changes. */
export function useExtendedListing({ listingId = 0, ...options }: ExtendedDetailsOptions) {
  const { details, extendedKeys = [], ...extended } = useExtendedDetails({ listingId, ...options });
  const stored = details ?? initialValues;
  const submitTarget = useRef<{ id: number; onSuccess?: () => void }>({ id: listingId });

  const form = useForm<FieldValues>({
    key: ['upsertListingDetail', listingId],
    defaultValues: stored,
    // Pass undefined only while the details are loading. A listing without extended details has the value
    // null, and its form starts with `initialValues`.
    stored: details === undefined ? undefined : stored,
    submit: async (values) => {
      const { id, onSuccess } = submitTarget.current;
      const savedKeys: readonly string[] = [...extendedKeys, ...dailyRentExtendedKeys];
      const entries = Object.entries(values).filter(([key]) => savedKeys.includes(key));
      await upsertExtendedListing({ id, details: Object.fromEntries(entries) });
      await queryClient.invalidateQueries({ queryKey: extendedDetailsQuery(id).queryKey });
      onSuccess?.();
    },
  });
  const fieldValues = form.watch();
  const [isRefundable, setIsFreeCancelation] = useState<boolean>();

  return {
    ...extended,
    /** False until the stored values have loaded. Nothing can be saved before that. */
    isLoaded: !form.isLoading,
    upsertLoading: form.isBusy,
    isSending: form.isSending,
    fieldValues,
    setFieldValues(next: FieldValues) {
      for (const [key, value] of Object.entries(next)) {
        const name = key as keyof FieldValues;
        if (value !== fieldValues[name]) form.setValue(name, value as never, { shouldDirty: true });
      }
    },
    isFreeCancelation: isRefundable ?? Boolean(Number(details?.daily_renting_grace_period)),
    setIsFreeCancelation,
    submit(id: number, onSuccess?: () => void) {
      submitTarget.current = { id, onSuccess };
      form.submit();
    },
  };
}
