import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListingScreenDivider, ListingTitle } from '@/app/components/listing';
import { formatRiyals, rentPeriods, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, spacing, TarvikText } from '@/ui-kit';

const plans = [
  { total: 'price', text: 'price_1_payment', parts: 1, after: 'every_payment' },
  { total: 'price_2_payments', text: 'price_2_payments', parts: 2, after: 'every_payment' },
  { total: 'price_4_payments', text: 'price_4_payments', parts: 4, after: 'every_payment' },
  { total: 'price_12_payments', text: 'price_12_payments', parts: 12, after: 'every_month' },
] as const;

interface PaymentsProps {
  listing: ShownListing;
  hideUnpublishedInfo?: boolean;
  paymentsRef?: RefObject<View | null>;
}

export function InstallmentPaymentsSection({ listing, hideUnpublishedInfo, paymentsRef }: PaymentsProps) {
  const offeredPlans = plans.filter(({ total }) => listing[total]);
  const isOffered =
    !hideUnpublishedInfo && listing.rent_period === rentPeriods.YEARLY && offeredPlans.length > 0;
  if (!isOffered) return null;

  return (
    <View ref={paymentsRef} collapsable={false}>
      <ListingScreenDivider />
      <ListingTitle>{strings('installment_payments')}</ListingTitle>
      <View style={styles.table}>
        {offeredPlans.map(({ total, text, parts, after }, index) => {
          const amount = listing[total] ?? 0;
          return (
            <View key={total} style={[styles.row, index < offeredPlans.length - 1 && styles.ruled]}>
              <TarvikText type="body-2">
                {`${formatRiyals(amount)} ${strings('on')} `}
                <TarvikText type="body-2" fontWeight="semiBold">
                  {strings(text)}
                </TarvikText>
              </TarvikText>
              {parts > 1 && (
                <TarvikText
                  type="body-3"
                  fontWeight="regular"
                  color={colors.PRIMARY_07}
                  customStyle={styles.end}
                >
                  {`${formatRiyals(Math.ceil(amount / parts))} ${strings(after)}`}
                </TarvikText>
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  table: { ...spacing.mx4, ...rounded.sm, borderWidth: 1, borderColor: colors.GRAY_02 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    ...spacing.px3,
    ...spacing.py2,
  },
  end: { marginStart: 'auto' },
  ruled: { borderBottomWidth: 1, borderBottomColor: colors.GRAY_02 },
});
