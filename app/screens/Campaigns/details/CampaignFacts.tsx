import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SovCampaignFullDetails } from '@/app/api/campaigns';
import { ListingSummary } from '@/app/components/listing';
import { formatDateTime24hours, strings, type TranslationKey } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { CampaignStatusIndicator } from '../CampaignStatusIndicator';
import { formatCampaignEndDate, formatPointsAsRiyals, isCampaignOnHold } from '../campaignTexts';
import { CampaignOnHoldNotice } from './CampaignOnHoldNotice';

const Fact = ({ label, value }: { label: TranslationKey; value: ReactNode }) => (
  <View style={styles.fact}>
    <TarvikText containerStyle={styles.half} color={colors.GRAY_05}>{`${strings(label)}:`}</TarvikText>
    <View style={styles.half}>{typeof value === 'string' ? <TarvikText>{value}</TarvikText> : value}</View>
  </View>
);

export function CampaignFacts({ details }: { details: SovCampaignFullDetails }) {
  const { sov_campaign: campaign, listing, sov_daily_stats } = details;
  const spent = (sov_daily_stats ?? []).reduce((sum, { budget }) => sum + (budget ?? 0), 0);
  const start = campaign?.start_datetime;
  return (
    <View style={styles.block}>
      <TarvikText fontWeight="medium" containerStyle={styles.title}>
        {`${strings('featured_ad')}:`}
      </TarvikText>
      {listing && <ListingSummary listing={listing} disabled showRefresh={false} />}
      <View style={styles.facts}>
        <Fact label="campaign_status" value={<CampaignStatusIndicator status={campaign?.status} />} />
        {isCampaignOnHold(campaign?.status) && <CampaignOnHoldNotice />}
        <Fact label="end_date" value={formatCampaignEndDate(campaign?.end_datetime)} />
        <Fact label="total_points_spending" value={`${formatPointsAsRiyals(spent)} ${strings('sar')}`} />
        <Fact label="activation_date" value={start ? formatDateTime24hours(start) : ''} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 16 },
  title: { paddingHorizontal: 16 },
  facts: { gap: 12, padding: 16 },
  fact: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
});
