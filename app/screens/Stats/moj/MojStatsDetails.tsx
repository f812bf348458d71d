/*
 * Lays out the figures of a district's deals: three tiles at the top and a box with the prices per
 * metre below. The figures may be missing one by one, so the format functions turn each into text
 * and put a dash where there is none. `Tile` receives finished text and knows nothing of numbers.
 */
import Banknote from 'lucide-react-native/icons/banknote';
import Handshake from 'lucide-react-native/icons/handshake';
import TrendingDown from 'lucide-react-native/icons/trending-down';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import { StyleSheet, View } from 'react-native';
import type { ApiResult } from '@/app/api/graphql';
import type { getByDistrict } from '@/app/api/stats';
import { numberWithCommas } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, type IconComponent, rounded, TarvikText } from '@/ui-kit';

/**
 * Derived from the request function, so the type follows when the fields of the query change.
 */
export type MojDistrictStats = ApiResult<typeof getByDistrict>;

type Figure = number | null | undefined;
const UNKNOWN = '-';
/**
 * Compares with null and undefined instead of testing for truth, because 0 is a real figure and
 * must not become a dash. The type guard lets the callers use the figure as a number.
 */
const isKnown = (figure: Figure): figure is number => figure !== null && figure !== undefined;
const formatRiyals = (figure: Figure) =>
  isKnown(figure) ? `${numberWithCommas(figure)} ${strings('sar')}` : UNKNOWN;
/**
 * The sign is written after the number, so `Math.abs` removes the one that the number has: 5 gives
 * "5٪ +" and -3 gives "3٪ -".
 */
const formatGrowth = (growth: Figure) =>
  isKnown(growth) ? `${Math.abs(growth)}٪ ${growth > 0 ? '+' : '-'}` : UNKNOWN;

/**
 * `icon` is renamed to `Icon`, because JSX treats a lowercase tag as a built-in element and not as
 * a variable.
 */
function Tile({
  icon: Icon,
  value,
  caption,
}: {
  icon: IconComponent;
  value: string;
  caption: TranslationKey;
}) {
  return (
    <View style={styles.tile}>
      <Icon width={40} height={40} color={colors.PRIMARY} />
      <TarvikText type="body-2" fontWeight="medium" textAlign="center">
        {value}
      </TarvikText>
      <TarvikText type="caption-1" color={colors.GRAY_05} textAlign="center">
        {strings(caption)}
      </TarvikText>
    </View>
  );
}

/**
 * Each name is both a field of the data and the key of its label. The order here is the order of
 * the rows, and rows after the first get a line above them.
 */
const meterPrices = ['average_residential_meter_price', 'average_commercial_meter_price'] as const;

export function MojStatsDetails({ data }: { data?: MojDistrictStats | null }) {
  // Lets callers pass a result that hasn't arrived; nothing is drawn then.
  if (!data) return null;
  return (
    <>
      <View style={styles.tiles}>
        <Tile icon={Handshake} value={String(data.deals_count ?? UNKNOWN)} caption="assignments" />
        <Tile icon={Banknote} value={formatRiyals(data.net)} caption="total_value" />
        <Tile
          icon={(data.price_growth ?? 0) < 0 ? TrendingDown : TrendingUp}
          value={formatGrowth(data.price_growth)}
          caption="growth"
        />
      </View>
      <View style={styles.box}>
        {meterPrices.map((name, index) => (
          <View key={name} style={[styles.row, index > 0 && styles.line]}>
            <TarvikText type="body-2" color={colors.GRAY_05} customStyle={styles.label}>
              {strings(name)}
            </TarvikText>
            <TarvikText type="body-2" fontWeight="medium">
              {formatRiyals(data[name])}
            </TarvikText>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 8 },
  tile: { flex: 1, alignItems: 'center', gap: 4, padding: 8, backgroundColor: colors.GRAY_01, ...rounded.sm },
  box: { paddingHorizontal: 12, borderWidth: 1, borderColor: colors.GRAY_02, ...rounded.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderTopColor: colors.GRAY_02 },
  label: { flex: 1 },
});
