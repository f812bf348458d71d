import { useQueries } from '@tanstack/react-query';
import { useCategories } from '@/app/api/categories';
import { countByCriteria } from '@/app/api/listing';
import { useAppSelector } from '@/app/core/store';
import type { ListingSource } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';

const sources: { source: ListingSource; label: TranslationKey }[] = [
  { source: 'unverified_owner', label: 'unverified_owner' },
  { source: 'verified_owner', label: 'verified_owner' },
  { source: 'direct_from_owners', label: 'direct_from_owners' },
  { source: 'unique_listing', label: 'unique_listing_only' },
];

/** How many listings of each source lie in the area that the map shows. */
export function useAdsByOwnerCounters() {
  const { category, polygon } = useAppSelector((state) => state.filter);
  const isSearchOpen = useAppSelector(
    ({ general }) => general.isGlobalModalOpen && general.globalModalType === 'search',
  );
  const { getIdsForGroup } = useCategories();
  const condition = category > 0 ? { eq: category } : { inar: getIdsForGroup(category) };

  const counts = useQueries({
    queries: sources.map(({ source }) => ({
      queryKey: ['countByCriteria', condition, polygon, source],
      queryFn: () =>
        countByCriteria({ category: condition, polygon: polygon ?? undefined, listingTypes: source }),
      enabled: isSearchOpen,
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
