import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, colors, getSize, TarvikText } from '@/ui-kit';
import type { Payout } from '../operations';
import { formatPaymentDate } from './formatPaymentDate';

function PayoutStatus({ isApproved }: { isApproved: boolean }) {
  const [Icon, color, text] = isApproved
    ? ([CircleCheck, colors.BLUE, 'payout_approved'] as const)
    : ([Clock, colors.YELLOW_06, 'payout_pending'] as const);
  return (
    <View style={styles.status}>
      <Icon size={42} strokeWidth={1.5} color={color} />
      <TarvikText type="body-3" color={color}>
        {strings(text)}
      </TarvikText>
    </View>
  );
}

export function PayoutListItem({ payout: { payout_id, amount, status, paid_at } }: { payout: Payout }) {
  const { navigate } = useAppNavigation();
  const Chevron = isRightToLeft() ? ChevronLeft : ChevronRight;
  return (
    <BaseTarvikPressable
      containerStyle={styles.row}
      style={styles.content}
      onPress={() => navigate('PayoutDetailScreen', { payout_id })}
    >
      <PayoutStatus isApproved={status === 'approved'} />
      <View style={styles.texts}>
        <TarvikText type="subtitle-3" color={colors.PRIMARY_07}>
          {formatRiyals(amount)}
        </TarvikText>
        <View style={styles.line}>
          <TarvikText
            type="body-3"
            color={colors.GRAY_05}
          >{`${strings('payout_id')}: ${payout_id}`}</TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {formatPaymentDate(paid_at)}
          </TarvikText>
        </View>
      </View>
      <Chevron size={22} color={colors.GRAY_04} />
    </BaseTarvikPressable>
  );
}

const { width, height } = getSize(90, 90);
const styles = StyleSheet.create({
  row: { backgroundColor: colors.WHITE, borderWidth: 1, borderColor: colors.GRAY_02 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingEnd: 12 },
  status: { width, height, alignItems: 'center', justifyContent: 'center', gap: 4 },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
});
