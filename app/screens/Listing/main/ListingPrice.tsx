import { useCategories } from '@/app/api/categories';
import { formatDailyOrMonthlyPeriod, numberWithCommas, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';

export function ListingPrice({ listing, isHidden }: { listing: ShownListing; isHidden: boolean }) {
  const { isCategoryForRent } = useCategories();
  if (listing.daily_rentable) return null;
  if (isHidden) {
    return (
      <TarvikText type="subtitle-1" color={colors.PRIMARY_07}>
        {strings('unpublished')}
      </TarvikText>
    );
  }
  const period = isCategoryForRent(listing.category)
    ? ` ${formatDailyOrMonthlyPeriod(listing) || `/ ${strings('yearly')}`}`
    : '';
  return (
    <TarvikText type="headline-5" color={colors.PRIMARY_07}>
      {numberWithCommas(listing.price ?? 0)}
      <TarvikText type="subtitle-3" color={colors.PRIMARY_07}>
        {` ${strings('sar')}${period}`}
      </TarvikText>
    </TarvikText>
  );
}
