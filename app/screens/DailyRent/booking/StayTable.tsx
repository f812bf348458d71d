import { StyleSheet, View } from 'react-native';
import type { BookingPrice } from '@/app/api/dailyRent';
import { LabelValueColumn, LabelValueRow } from '@/app/components';
import { formatStayDate } from '@/app/components/booking';
import { useExtendedListing } from '@/app/components/listing';
import { InlineRequestError } from '@/app/components/lists';
import { dayInMilliseconds } from '@/app/core/helpers';
import type { RouteParams } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { asTranslationKey, strings } from '@/app/texts';
import { colors, Loader, TwoToneTable } from '@/ui-kit';
import { formatCancellationDeadline } from './formatCancellationDeadline';

type StayTableProps = NonNullable<RouteParams['BookingConfirmationScreen']> & {
  price?: BookingPrice;
  isLoadingPrice: boolean;
};

const NONE = '---';
const formatAmount = (riyals?: number) => (riyals ? formatRiyals(riyals) : NONE);

const formatDiscount = ({ total_price, discounted_price }: BookingPrice) =>
  total_price ? formatRiyals((discounted_price - total_price).toFixed(1)) : NONE;

export function StayTable({ listing, checkInDate, checkOutDate, price, isLoadingPrice }: StayTableProps) {
  const [from, to] = [checkInDate?.timestamp, checkOutDate?.timestamp];
  const details = useExtendedListing({ categoryId: listing.category, listingId: listing.id });
  const { insurance, daily_renting_grace_period, daily_renting_booking_conditions } = details.fieldValues;
  const isDiscounted = price && price.discounted_price > 0 && price.total_price !== price.discounted_price;

  return (
    <TwoToneTable>
      <LabelValueRow label={strings('check_in_date')} value={formatStayDate(from)} />
      <LabelValueRow
        label={strings('check_out_date')}
        value={to ? formatStayDate(to) : strings('select_check_out_date')}
      />
      <LabelValueRow
        label={strings('total_nights')}
        value={from && to ? (to - from) / dayInMilliseconds : NONE}
      />
      <LabelValueRow
        label={strings('daily_renting_grace_period')}
        value={
          details.isLoaded && from
            ? formatCancellationDeadline(from, Number(daily_renting_grace_period ?? 0))
            : NONE
        }
      />
      <LabelValueRow
        label={strings('insurance')}
        note={strings('insurance_note')}
        value={details.isLoaded ? formatRiyals(insurance) : NONE}
      />
      {details.request.isError && <InlineRequestError request={details.request} />}
      {isLoadingPrice && <Loader />}
      {isDiscounted && <LabelValueRow label={strings('price')} value={formatAmount(price.total_price)} />}
      {isDiscounted && (
        <LabelValueRow
          label={strings(asTranslationKey(price.discount_reason))}
          value={formatDiscount(price)}
          color={colors.RED}
        />
      )}
      <LabelValueRow
        label={strings('total_price')}
        value={formatAmount(price?.discounted_price)}
        color={colors.PRIMARY_07}
      />
      {Boolean(daily_renting_booking_conditions) && (
        <View style={styles.conditions}>
          <LabelValueColumn
            label={strings('daily_renting_booking_conditions')}
            value={daily_renting_booking_conditions}
          />
        </View>
      )}
    </TwoToneTable>
  );
}

const styles = StyleSheet.create({ conditions: { flex: 1, paddingVertical: 8 } });
