import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { formatRiyals } from '@/app/domain';
import {
  colors,
  type DayComponentProps,
  Dimensions,
  getPressedStateProps,
  getSize,
  PlainPressable,
  rounded,
  TarvikText,
} from '@/ui-kit';

interface PricedDay {
  price: number;
  availability: boolean;
}
/** Price and availability of each day. The keys are timestamps of midnight in UTC. */
export type DayPrices = Record<number, PricedDay>;

export const PricesContext = createContext<DayPrices>({});

/** Shows one day in the calendar: the day number with the price below. */
export function CustomDayRenderer({ date, accessibilityLabel, state, marking, onPress }: DayComponentProps) {
  const pricedDay = use(PricesContext)[date.timestamp];
  const price = pricedDay && formatRiyals(pricedDay.price);
  const isFree = Boolean(pricedDay?.availability);
  const color = isFree && state !== 'disabled' ? colors.GRAY_07 : colors.GRAY_03;

  return (
    <PlainPressable
      accessibilityRole="button"
      accessibilityLabel={price ? `${accessibilityLabel}, ${price}` : accessibilityLabel}
      {...getPressedStateProps(marking?.selected)}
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
