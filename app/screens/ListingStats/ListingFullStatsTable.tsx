import { ScrollView, StyleSheet, View } from 'react-native';
import { numberWithCommas } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { TarvikText, TwoToneTable } from '@/ui-kit';
import type { ListingFullStats } from './weeklyPoints';

type Counters = NonNullable<ListingFullStats['counters']>;

const rows: [TranslationKey, keyof Counters][] = [
  ['views', 'views'],
  ['impressions', 'impressions'],
  ['leads', 'leads'],
  ['calls', 'calls'],
  ['answers', 'answers'],
  ['msgs', 'msgs'],
  ['whatsapp_msgs', 'whatsapp'],
  ['shared', 'shared'],
  ['favorite_times', 'favorited'],
  ['screenshots', 'screens'],
  ['video_views', 'play_video'],
  ['navigate_to_location', 'location_clicks'],
];

function formatCount(counters: ListingFullStats['counters'], name: keyof Counters) {
  const count = counters?.[name] ?? (name === 'views' ? 0 : undefined);
  return count === undefined ? '-' : numberWithCommas(count);
}

export const ListingFullStatsTable = ({ stats: { counters } }: { stats: ListingFullStats }) => (
  <ScrollView>
    <TwoToneTable>
      {rows.map(([label, name]) => (
        <View key={name} accessible style={styles.row}>
          <TarvikText containerStyle={styles.half}>{strings(label)}</TarvikText>
          <TarvikText containerStyle={styles.half}>{formatCount(counters, name)}</TarvikText>
        </View>
      ))}
    </TwoToneTable>
    <TarvikText textAlign="center" containerStyle={styles.explanation}>
      {strings('leads_explanation')}
    </TarvikText>
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  explanation: { padding: 16 },
});
