import { useQuery } from '@tanstack/react-query';
import { countByCriteria } from '@/app/api/listing';
import { getCounter } from '@/app/api/users';
import { FOR_RENT_CATEGORIES, FOR_SALE_CATEGORIES } from '@/app/domain';

export type ListingKind = 'for_sale' | 'for_rent';

const categories = { for_sale: FOR_SALE_CATEGORIES, for_rent: FOR_RENT_CATEGORIES };

export function useUserListingCount(userId: number) {
  const { data = 0 } = useQuery({
    queryKey: ['getCounter', userId],
    queryFn: async () => (await getCounter(userId)) ?? 0,
  });
  return data;
}

export function useUserListingCountByKind(kind: ListingKind, userId: number, enabled: boolean) {
  const { data } = useQuery({
    queryKey: ['getCounter', userId, kind],
    queryFn: async () =>
      (await countByCriteria({
        where: { user_id: { eq: userId } },
        category: { inar: categories[kind] },
      })) ?? 0,
    enabled,
  });
  return data;
}
