import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CalendarX from 'lucide-react-native/icons/calendar-x';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { convertPointsToSar } from '@/app/core/helpers';
import { formatRiyals } from '@/app/domain';
import { useSignedInQuery } from '@/app/state';
import { formatDateTime24hours, strings, type TranslationKey } from '@/app/texts';
import { colors, type IconComponent, rounded, Spinner, TarvikText } from '@/ui-kit';
import { getPointsTransactionDescription, type PointsTransaction } from './operations';

const titles: Record<string, TranslationKey> = {
  charge: 'point_type_charge',
  service: 'point_type_service',
  expiration: 'point_type_expiration',
};
const amountColors: Record<string, string> = { charge: colors.PRIMARY_07, service: colors.RED };

function Time({ icon: Icon, date }: { icon: IconComponent; date: string }) {
  return (
    <View style={styles.time}>
      <Icon width={14} height={14} color={colors.GRAY_04} />
      <TarvikText type="caption-1" color={colors.GRAY_05}>
        {formatDateTime24hours(date)}
      </TarvikText>
    </View>
  );
}

export function TransactionRow({ transaction }: { transaction: PointsTransaction }) {
  const { type, amount, creation_date, expiry_date, points_transaction_id: id } = transaction;
  const description = useSignedInQuery({
    queryKey: ['getPointsTransactionDescription', id],
    queryFn: () => getPointsTransactionDescription(id ?? 0),
    // Loaded only when the user asks for more.
    enabled: false,
    // Fails immediately when offline, so that the user sees an error.
    networkMode: 'always',
  });
  const title = description.data?.[appConfig.lang];
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={styles.texts}>
          <TarvikText type="body-2" fontWeight="regular">
            {title || strings(titles[type] ?? 'wallet')}
          </TarvikText>
          {description.isFetching && <Spinner size={15} style={styles.spinner} />}
          {type === 'service' && id && !title && !description.isFetching && (
            <TarvikText type="body-3" pressableColor={colors.BLUE} onPress={() => description.refetch()}>
              {strings('view_more')}
            </TarvikText>
          )}
        </View>
        <TarvikText type="subtitle-3" color={amountColors[type] ?? colors.GRAY}>
          {formatRiyals(convertPointsToSar(amount))}
        </TarvikText>
      </View>
      <View style={styles.times}>
        <Time icon={CalendarClock} date={creation_date} />
        {expiry_date && <Time icon={CalendarX} date={expiry_date} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: colors.WHITE,
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 14,
    gap: 8,
    ...rounded.md,
  },
  line: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 2, alignItems: 'flex-start' },
  spinner: { width: 15, height: 15 },
  times: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
