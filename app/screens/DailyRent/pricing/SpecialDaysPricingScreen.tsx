import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton } from '@/app/components';
import { CalendarWithPricing, useSpecialPricing } from '@/app/components/booking';
import { InlineRequestError, LoadingOrError } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, FormBody, getSize, Loader, TarvikText, TarvikTextInput } from '@/ui-kit';

const LegendRow = ({ color, text }: { color: string; text: TranslationKey }) => (
  <View style={styles.legendRow}>
    <View style={[styles.square, { backgroundColor: color }]} />
    <TarvikText type="body-3">{strings(text)}</TarvikText>
  </View>
);

export function SpecialDaysPricingScreen() {
  const { listing } = useAppRoute<'SpecialDaysPricingScreen'>().params;
  const pricing = useSpecialPricing({ listing });
  const { newPrice, setNewPrice, showPriceInput, isSaveLoading, isLoaded, request } = pricing;

  return (
    <AppLayout headerText={strings('occasions_day_price')} backgroundColor={colors.GRAY_01}>
      {isLoaded ? (
        <FormBody
          contentContainerStyle={styles.content}
          isSending={pricing.isSending}
          footer={
            <SubmitButton
              title={strings('save')}
              disabled={!showPriceInput}
              loading={isSaveLoading}
              onPress={() => pricing.updatePriceForSelectedDates(newPrice)}
            />
          }
        >
          <TarvikText textAlign="center">{strings('click_days_to_modify')}</TarvikText>
          <InlineRequestError request={request} />
          <CalendarWithPricing {...pricing} />
          <View>
            <LegendRow color={colors.GRAY_07} text="regular_days" />
            <LegendRow color={colors.RED_04} text="price_modified_days" />
          </View>
          {showPriceInput && (
            <View>
              <TarvikTextInput
                title={strings('new_price')}
                placeholder={strings('new_price')}
                valueLabel={strings('sar')}
                isCurrency
                keyboardType="numeric"
                value={newPrice}
                onChangeText={setNewPrice}
              />
              <TarvikText type="caption-1" color={colors.GRAY_05}>
                {strings('leave_blank_undo_price')}
              </TarvikText>
            </View>
          )}
        </FormBody>
      ) : (
        <ScrollView>
          <LoadingOrError request={request} />
        </ScrollView>
      )}
      {isLoaded && pricing.isLoading && <Loader overlay />}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  legendRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { ...getSize(10, 10), borderRadius: 2 },
});
