import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { FormScreen, FormSwitch, FormTextInput, useShowSuccessAndLeaveForm } from '@/app/components/form';
import { LoadingOrError } from '@/app/components/lists';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TarvikText } from '@/ui-kit';
import { useBookingPricing } from './useBookingPricing';
import { WeekdayPrices } from './WeekdayPrices';

// Discounts are whole percentages. The input ignores a minus sign and decimals: "-12.5" becomes 12.
const percentInputProps = { isCurrency: true, keyboardType: 'numeric', valueLabel: '%' } as const;

export function EditDailyPricingScreen() {
  const { listing } = useAppRoute<'EditDailyPricingScreen'>().params;
  const { goBack, navigate } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  const { form, rate, request } = useBookingPricing({
    listingId: listing.id,
    onSaveSuccess: () => endForm('price_update_success', goBack),
  });

  if (form.isLoading) {
    return (
      <AppLayout headerText={strings('edit_price')} backgroundColor={colors.GRAY_01}>
        <ScrollView>
          <LoadingOrError request={request} />
        </ScrollView>
      </AppLayout>
    );
  }
  return (
    <FormScreen
      form={form}
      title={strings('edit_price')}
      submitTitle={strings('save')}
      backgroundColor={colors.GRAY_01}
      contentContainerStyle={styles.page}
    >
      <WeekdayPrices form={form} rate={rate} />
      <TarvikText type="caption-1" color={colors.GRAY_05}>
        {strings('price_vat_caption')}
      </TarvikText>
      <FormSwitch form={form} name="showDiscount" title={strings('add_discount')} />
      {form.watch('showDiscount') && (
        <View style={styles.discounts}>
          <FormTextInput
            {...percentInputProps}
            form={form}
            placeholder={strings('enter_value_in_percentage')}
            name="weeklyDiscount"
            title={strings('DISCOUNT_FOR_ONE_WEEK_AND_MORE')}
          />
          <FormTextInput
            {...percentInputProps}
            form={form}
            placeholder={strings('enter_value_in_percentage')}
            name="monthlyDiscount"
            title={strings('DISCOUNT_FOR_ONE_MONTH_AND_MORE')}
          />
        </View>
      )}
      <TarvikText type="body-3">{strings('occasions_day_caption')}</TarvikText>
      <TarvikButton
        type="outline"
        color="assistant"
        title={strings('occasions_day_price')}
        onPress={() => navigate('SpecialDaysPricingScreen', { listing })}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  discounts: { gap: 12 },
});
