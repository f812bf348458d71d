import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { inRiyals } from '@/app/domain';
import {
  colors,
  type DayComponentProps,
  Dimensions,
  getSize,
  PlainPressable,
  pressedState,
  rounded,
  TarvikText,
} from '@/ui-kit';

interface PricedDay {
  price: number;
  availability: boolean;
}
/** By the day's midnight in UTC. */
export type DayPrices = Record<number, PricedDay>;

export const PricesContext = createContext<DayPrices>({});

/** A day of the month over its price. */
export function CustomDayRenderer({ date, accessibilityLabel, state, marking, onPress }: DayComponentProps) {
  const entry = use(PricesContext)[date.timestamp];
  const price = entry && inRiyals(entry.price);
  const isFree = Boolean(entry?.availability);
  const color = isFree && state !== 'disabled' ? colors.GRAY_07 : colors.GRAY_03;

  return (
    <PlainPressable
      accessibilityRole="button"
      accessibilityLabel={price ? `${accessibilityLabel}, ${price}` : accessibilityLabel}
      {...pressedState(marking?.selected)}
      disabled={!isFree}
      onPress={onPress}
      style={[styles.day, marking?.customStyles?.container]}
    >
      <TarvikText type="body-2" fontWeight="regular" color={color}>
        {date.day}
      </TarvikText>
      <TarvikText
        type="caption-2"
        fontWeight="light"
        color={color}
        numberOfLines={1}
        adjustsFontSizeToFit
        customStyle={styles.price}
      >
        {price}
      </TarvikText>
    </PlainPressable>
  );
}

const { sizeRatio } = Dimensions;
const styles = StyleSheet.create({
  day: { ...getSize(40, 40), ...rounded.sm, alignItems: 'center', justifyContent: 'center' },
  price: { fontSize: 7 * sizeRatio, lineHeight: 9 * sizeRatio },
});
