import CalendarDays from 'lucide-react-native/icons/calendar-days';
import CalendarRange from 'lucide-react-native/icons/calendar-range';
import House from 'lucide-react-native/icons/house';
import HousePlus from 'lucide-react-native/icons/house-plus';
import KeyRound from 'lucide-react-native/icons/key-round';
import KeySquare from 'lucide-react-native/icons/key-square';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { strings, type TranslationKey } from '@/app/texts';
import { BaseTarvikPressable, colors, TarvikShadow, TarvikText } from '@/ui-kit';
import { type SearchMode, useSwitchBetweenRentAndSale } from './useSwitchBetweenRentAndSale';

interface Mode {
  mode: SearchMode;
  label: TranslationKey;
  icon: typeof House;
  activeIcon: typeof House;
  size: number;
}

const modes: Mode[] = [
  { mode: 'for_rent', label: 'for_rent', icon: KeyRound, activeIcon: KeySquare, size: 25 },
  { mode: 'for_sale', label: 'for_sale', icon: House, activeIcon: HousePlus, size: 25 },
  { mode: 'daily_rent', label: 'daily_rental', icon: CalendarDays, activeIcon: CalendarRange, size: 20 },
];

export function MapMode() {
  const mapMode = useAppSelector((state) => state.filter.mapMode);
  const changeMode = useSwitchBetweenRentAndSale();

  return (
    <TarvikShadow size="xs" accessibilityRole="tablist" containerStyle={styles.bar}>
      {modes.map(({ mode, label, icon, activeIcon, size }, index) => {
        const isActive = mode === mapMode;
        const color = isActive ? colors.PRIMARY : colors.GRAY_06;
        const Icon = isActive ? activeIcon : icon;
        return (
          <Fragment key={mode}>
            {index > 0 && <View style={styles.divider} />}
            <BaseTarvikPressable
              containerStyle={styles.cell}
              style={styles.button}
              accessibilityRole="tab"
              aria-selected={isActive}
              accessibilityLabel={strings(label)}
              onPress={() => changeMode(mode)}
            >
              <Icon size={size} color={color} strokeWidth={1.75} />
              <TarvikText
                fontWeight={isActive ? 'semiBold' : 'regular'}
                color={color}
                numberOfLines={1}
                customStyle={styles.label}
              >
                {strings(label)}
              </TarvikText>
            </BaseTarvikPressable>
          </Fragment>
        );
      })}
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '95%',
    height: 46,
    alignSelf: 'center',
    alignItems: 'center',
    flexDirection: 'row',
    borderRadius: 16,
    backgroundColor: colors.WHITE,
  },
  cell: { flex: 1, height: '100%', borderRadius: 16 },
  button: { flex: 1, gap: 6, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  divider: { width: StyleSheet.hairlineWidth, height: '50%', backgroundColor: colors.GRAY_03 },
  label: { fontSize: 12 },
});
