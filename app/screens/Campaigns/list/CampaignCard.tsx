import { StyleSheet, View } from 'react-native';
import type { SovCampaign } from '@/app/api/campaigns';
import { ListingThumbnail } from '@/app/components/listing';
import { formatDateTime24hours, strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, TarvikShadow, TarvikText } from '@/ui-kit';
import { CampaignStatusIndicator } from '../CampaignStatusIndicator';
import { formatCampaignEndDate, formatPointsAsRiyals } from '../campaignTexts';

interface CampaignCardProps {
  item: SovCampaign;
  onPress: () => void;
}

export function CampaignCard({ item, onPress }: CampaignCardProps) {
  const { listing_title, listing_imgs, status, end_datetime, created_at } = item;
  const budget = item.next_daily_budget ?? item.daily_budget;
  const lines = [
    `${strings('daily_budget_short')}: ${formatPointsAsRiyals(budget)} ${strings('sar')}`,
    `${strings('end_date')}: ${formatCampaignEndDate(end_datetime)}`,
    `${strings('creation_date')}: ${created_at ? formatDateTime24hours(created_at) : ''}`,
  ];
  return (
    <TarvikShadow size="xs" containerStyle={styles.place}>
      <BaseTarvikPressable accessibilityRole="button" containerStyle={styles.card} onPress={onPress}>
        <View style={styles.content}>
          <View style={styles.texts}>
            <TarvikText type="body-2" fontWeight="medium" numberOfLines={1}>
              {listing_title}
            </TarvikText>
            {lines.map((line) => (
              <TarvikText key={line} type="caption-1" color={colors.GRAY_05}>
                {line}
              </TarvikText>
            ))}
          </View>
          <View style={styles.picture}>
            <ListingThumbnail listing={{ imgs: listing_imgs }} style={StyleSheet.absoluteFill} />
            <CampaignStatusIndicator status={status} style={styles.status} />
          </View>
        </View>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const card = getSize(340, 120);
const picture = getSize(120, 120);

const styles = StyleSheet.create({
  place: { width: card.width, marginTop: 12, alignSelf: 'center', borderRadius: 12 },
  card: { borderRadius: 12, backgroundColor: colors.WHITE },
  content: { flexDirection: 'row', minHeight: card.height },
  texts: { flex: 1, justifyContent: 'center', gap: 4, paddingHorizontal: 12 },
  picture: { width: picture.width },
  status: { position: 'absolute', top: 5, start: 10 },
});
