import { StyleSheet, View } from 'react-native';
import type { BookingPrice } from '@/app/api/dailyRent';
import { ValueBeside, ValueUnder } from '@/app/components';
import { writeDay } from '@/app/components/booking';
import { useExtendedListing } from '@/app/components/listing';
import { FailedRequest } from '@/app/components/lists';
import { dayInMilliseconds } from '@/app/core/helpers';
import type { RouteParams } from '@/app/core/navigation';
import { inRiyals } from '@/app/domain';
import { asTranslationKey, strings } from '@/app/texts';
import { colors, Loader, TwoToneTable } from '@/ui-kit';
import { writeCancellation } from './cancellation';

type StayTableProps = NonNullable<RouteParams['BookingConfirmationScreen']> & {
  price?: BookingPrice;
  isLoadingPrice: boolean;
};

const NONE = '---';
const amountOf = (riyals?: number) => (riyals ? inRiyals(riyals) : NONE);

const writeDiscount = ({ total_price, discounted_price }: BookingPrice) =>
  total_price ? inRiyals((discounted_price - total_price).toFixed(1)) : NONE;

/** The stay with its terms and its price. */
export function StayTable({ listing, checkInDate, checkOutDate, price, isLoadingPrice }: StayTableProps) {
  const [from, to] = [checkInDate?.timestamp, checkOutDate?.timestamp];
  const terms = useExtendedListing({ categoryId: listing.category, listingId: listing.id });
  const { insurance, daily_renting_grace_period, daily_renting_booking_conditions } = terms.fieldValues;
  const isDiscounted = price && price.discounted_price > 0 && price.total_price !== price.discounted_price;

  return (
    <TwoToneTable>
      <ValueBeside label={strings('check_in_date')} value={writeDay(from)} />
      <ValueBeside
        label={strings('check_out_date')}
        value={to ? writeDay(to) : strings('select_check_out_date')}
      />
      <ValueBeside
        label={strings('total_nights')}
        value={from && to ? (to - from) / dayInMilliseconds : NONE}
      />
      <ValueBeside
        label={strings('daily_renting_grace_period')}
        value={
          terms.isLoaded && from ? writeCancellation(from, Number(daily_renting_grace_period ?? 0)) : NONE
        }
      />
      <ValueBeside
        label={strings('insurance')}
        note={strings('insurance_note')}
        value={terms.isLoaded ? inRiyals(insurance) : NONE}
      />
      {terms.request.isError && <FailedRequest request={terms.request} />}
      {isLoadingPrice && <Loader />}
      {isDiscounted && <ValueBeside label={strings('price')} value={amountOf(price.total_price)} />}
      {isDiscounted && (
        <ValueBeside
          label={strings(asTranslationKey(price.discount_reason))}
          value={writeDiscount(price)}
          color={colors.RED}
        />
      )}
      <ValueBeside
        label={strings('total_price')}
        value={amountOf(price?.discounted_price)}
        color={colors.PRIMARY_07}
      />
      {Boolean(daily_renting_booking_conditions) && (
        <View style={styles.conditions}>
          <ValueUnder
            label={strings('daily_renting_booking_conditions')}
            value={daily_renting_booking_conditions}
          />
        </View>
      )}
    </TwoToneTable>
  );
}

const styles = StyleSheet.create({ conditions: { flex: 1, paddingVertical: 8 } });
