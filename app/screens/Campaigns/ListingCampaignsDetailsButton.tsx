import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, colors, rounded, TarvikText } from '@/ui-kit';
import { CampaignStatusIndicator } from './CampaignStatusIndicator';
import { formatCampaignEndDate, formatPointsAsRiyals } from './campaignTexts';
import { useCampaignDetails } from './useCampaignDetails';

export function ListingCampaignsDetailsButton({ sovCampaignId }: { sovCampaignId: number }) {
  const { navigate } = useAppNavigation();
  const { data, isLoading } = useCampaignDetails(sovCampaignId);
  if (!data && !isLoading) return null;
  const { status, daily_budget, end_datetime } = data?.sov_campaign ?? {};
  const Arrow = isRightToLeft() ? ChevronLeft : ChevronRight;
  return (
    <BaseTarvikPressable
      accessibilityRole="button"
      containerStyle={styles.card}
      style={styles.content}
      onPress={() => navigate('CampaignDetailsScreen', { sovCampaignId })}
    >
      <View style={styles.rows}>
        <View style={styles.row}>
          {/* In rows that wrap, React Native ignores the margin of a text when it centers the text. */}
          <View>
            <TarvikText type="body-3">{`${strings('campaign_status')}: `}</TarvikText>
          </View>
          <CampaignStatusIndicator status={status} />
        </View>
        <View style={styles.row}>
          <TarvikText type="body-3">
            {`${strings('daily_budget')} ${formatPointsAsRiyals(daily_budget)} ${strings('sar')}`}
          </TarvikText>
          <TarvikText type="body-3" textAlign="center" containerStyle={styles.end}>
            {`${strings('end_date')}: ${formatCampaignEndDate(end_datetime)}`}
          </TarvikText>
        </View>
      </View>
      <Arrow width={24} height={24} color={colors.GRAY_03} />
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: colors.GRAY_02, backgroundColor: colors.WHITE, ...rounded.md },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  rows: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  end: { flexGrow: 1 },
});
