import { StyleSheet, View } from 'react-native';
import { InlineRequestError } from '@/app/components/lists';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, Loader, spacing, TarvikText } from '@/ui-kit';
import { formatDailyRentRule, shouldShowDailyRentRule } from './formatDailyRentRule';
import { getAlternatingRowColor } from './getAlternatingRowColor';
import { useExtendedDetails } from './useExtendedDetails';

export function DailyRentExtendedFields({ listing }: { listing: ShownListing }) {
  const { dailyRentFields, fieldsLoading, request } = useExtendedDetails({
    categoryId: listing.category,
    listingId: listing.id,
  });
  const rules = dailyRentFields.filter(shouldShowDailyRentRule);
  if (!rules.length && !fieldsLoading && !request.isError && !request.isPaused) return null;
  return (
    <View>
      <TarvikText type="body-1" fontWeight="semiBold" customStyle={styles.title}>
        {strings('unite_rules')}
      </TarvikText>
      {fieldsLoading && <Loader />}
      <InlineRequestError request={request} />
      {rules.map((rule, index) => {
        const { field, label, Icon } = rule;
        const isLong = field === 'daily_renting_booking_conditions';
        return (
          <View key={field} style={[styles.row, { backgroundColor: getAlternatingRowColor(index) }]}>
            <View style={styles.icon}>{Icon && <Icon size={20} color={colors.PRIMARY_05} />}</View>
            <View style={[styles.texts, isLong ? styles.column : styles.sideBySide]}>
              <TarvikText type="body-3" color={colors.GRAY_05}>
                {label}
              </TarvikText>
              <TarvikText type="body-3" fontWeight="medium" color={colors.GRAY_08}>
                {formatDailyRentRule(rule)}
              </TarvikText>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...spacing.px4, ...spacing.py3 },
  row: { minHeight: 42, flexDirection: 'row', alignItems: 'center', ...spacing.px3, ...spacing.py2 },
  icon: { width: 32 },
  texts: { flex: 1, gap: 4 },
  column: { flexDirection: 'column' },
  sideBySide: { flexDirection: 'row', justifyContent: 'space-between' },
});
