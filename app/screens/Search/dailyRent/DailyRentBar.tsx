import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/app/core/store';
import { openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, rounded, TarvikShadow } from '@/ui-kit';
import { BookingDateButton } from './BookingDateButton';

/** Bar on the map for daily rent searches, with the dates and a button for the filters. */
export function DailyRentBar({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.row}>
      <BookingDateButton />
      <TarvikShadow size="md" containerStyle={styles.shadow}>
        <BaseTarvikPressable
          containerStyle={styles.button}
          style={styles.content}
          accessibilityRole="button"
          accessibilityLabel={strings('daily_rental_filters')}
          onPress={() => dispatch(openGlobalModal({ type: 'search-daily-rental' }))}
        >
          <SlidersHorizontal size={20} color={colors.BLUE} />
        </BaseTarvikPressable>
      </TarvikShadow>
      {children}
    </View>
  );
}

const { width, height } = getSize(40, 40);

const styles = StyleSheet.create({
  // Moves a long banner to its own line, so that the dates next to it stay readable.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8, marginHorizontal: 10 },
  shadow: { backgroundColor: colors.WHITE, ...rounded.md },
  button: { width, height, ...rounded.md },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
