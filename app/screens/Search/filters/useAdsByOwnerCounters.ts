import { useQueries } from '@tanstack/react-query';
import { countByCriteria } from '@/app/api/listing';
import { useAppSelector } from '@/app/core/store';
import type { ListingSource } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { buildCategoryCondition } from '../buildCategoryCondition';

const sources: { source: ListingSource; label: TranslationKey }[] = [
  { source: 'unverified_owner', label: 'unverified_owner' },
  { source: 'verified_owner', label: 'verified_owner' },
  { source: 'direct_from_owners', label: 'direct_from_owners' },
  { source: 'unique_listing', label: 'unique_listing_only' },
];

/** Returns the listing sources, each with the number of its listings in the visible part of the map. */
export function useAdsByOwnerCounters() {
  const { category, polygon } = useAppSelector((state) => state.filter);
  const counts = useQueries({
    queries: sources.map(({ source }) => ({
      queryKey: ['countByCriteria', category, polygon, source],
      queryFn: async () =>
        countByCriteria({
          category: await buildCategoryCondition(category),
          polygon: polygon ?? undefined,
          listingTypes: source,
        }),
    })),
  });

  const formattedTypesCount: { label: string; value: ListingSource | null }[] = [
    { label: strings('all'), value: null },
    ...sources.map(({ source, label }, index) => {
      const count = counts[index]?.data;
      return { label: count ? `${strings(label)} (${count})` : strings(label), value: source };
    }),
  ];
  return { formattedTypesCount };
}
