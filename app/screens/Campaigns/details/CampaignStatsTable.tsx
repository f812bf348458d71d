import { ScrollView, StyleSheet, View } from 'react-native';
import type { SovCampaignFullDetails } from '@/app/api/campaigns';
import { numberWithCommas } from '@/app/domain';
import { shortFormat, strings } from '@/app/texts';
import { colors, getSize, TarvikText, TwoToneTable } from '@/ui-kit';
import { formatPointsAsRiyals } from '../campaignTexts';

const counters = ['impressions', 'views', 'calls', 'msgs', 'whatsapp'] as const;

function Row({ cells, isHead }: { cells: string[]; isHead?: boolean }) {
  return cells.map((cell, index) => (
    <TarvikText
      // biome-ignore lint/suspicious/noArrayIndexKey: cells are identified by their column
      key={index}
      type="body-3"
      color={isHead ? undefined : colors.GRAY_05}
      fontWeight={isHead ? 'medium' : 'regular'}
      containerStyle={styles.cell}
    >
      {cell}
    </TarvikText>
  ));
}

export function CampaignStatsTable({ details }: { details: SovCampaignFullDetails }) {
  const days = details.sov_daily_stats ?? [];
  const isEmpty = details.sov_campaign?.status === 'NOT_STARTED';
  return (
    <View style={styles.block}>
      <TarvikText fontWeight="medium" containerStyle={styles.title}>
        {`${strings('statistics')}:`}
      </TarvikText>
      {isEmpty ? (
        <TarvikText color={colors.GRAY_05} containerStyle={styles.title}>
          {strings('campaign_statistics_empty')}
        </TarvikText>
      ) : (
        <ScrollView horizontal tabIndex={0}>
          <TwoToneTable firstRowIsWhite>
            <Row
              isHead
              cells={[strings('date'), strings('budget'), ...counters.map((name) => strings(name))]}
            />
            {days.map((day) => (
              <Row
                key={day.start_datetime}
                cells={[
                  day.start_datetime ? shortFormat(day.start_datetime) : '',
                  formatPointsAsRiyals(day.budget),
                  ...counters.map((name) => numberWithCommas(day[name] ?? 0)),
                ]}
              />
            ))}
          </TwoToneTable>
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingBottom: 24 },
  title: { paddingHorizontal: 16 },
  cell: { width: getSize(120, 40).width },
});
