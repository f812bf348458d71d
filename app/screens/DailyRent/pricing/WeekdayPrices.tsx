import { StyleSheet, View } from 'react-native';
import { calculateNonVat, calculateVat } from '@/app/components/booking';
import { type Form, FormField } from '@/app/components/form';
import { asTranslationKey, strings } from '@/app/texts';
import { colors, TarvikText, TarvikTextInput, WithError } from '@/ui-kit';
import type { PricingForm } from './useBookingPricing';

interface WeekdayPricesProps {
  form: Form<PricingForm>;
  /** The VAT rate as a fraction, for example 0.15. */
  rate: number;
}

const columns = ['price_no_vat', 'price_vat'] as const;

/** Shows two inputs per weekday: the price with VAT and without. Changing one of them updates the other. */
export function WeekdayPrices({ form, rate }: WeekdayPricesProps) {
  const calculatePrices = (text: string, isWithVat: boolean) => {
    if (!text) return {};
    const price = Number(text);
    return isWithVat
      ? { vat: price, nonVat: calculateNonVat(price, rate) }
      : { vat: calculateVat(price, rate), nonVat: price };
  };

  return (
    <View style={styles.table}>
      <View style={styles.row}>
        <View style={styles.day} />
        {columns.map((column) => (
          <TarvikText key={column} type="caption-1" color={colors.GRAY_05} containerStyle={styles.price}>
            {strings(column)}
          </TarvikText>
        ))}
      </View>
      {form.watch('pricing').map(({ day }, index) => {
        const name = strings(asTranslationKey(day.toLowerCase()));
        return (
          <FormField
            key={day}
            form={form}
            name={`pricing.${index}`}
            check={({ vat }) => vat === undefined && strings('field_error_required')}
          >
            {({ value, setFieldValue, errorMessage, input }) => (
              <WithError errorMessage={errorMessage}>
                <View style={styles.row}>
                  <TarvikText type="body-3" numberOfLines={1} containerStyle={styles.day}>
                    {name}
                  </TarvikText>
                  {columns.map((column) => {
                    const isWithVat = column === 'price_vat';
                    const price = isWithVat ? value.vat : value.nonVat;
                    return (
                      <TarvikTextInput
                        key={column}
                        ref={isWithVat ? input : undefined}
                        accessibilityLabel={`${name}, ${strings(column)}`}
                        isCurrency
                        keyboardType="numeric"
                        value={String(price ?? '')}
                        onChangeText={(text) => setFieldValue({ day, ...calculatePrices(text, isWithVat) })}
                        containerStyle={styles.price}
                      />
                    );
                  })}
                </View>
              </WithError>
            )}
          </FormField>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  day: { width: '20%' },
  price: { flex: 1 },
});
