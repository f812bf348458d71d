import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { TarvikButton, TarvikTextInput, toLatinDigits } from '@/ui-kit';
import type { usePromoCode } from './usePromoCode';

interface PromoCodeFieldProps {
  promo: ReturnType<typeof usePromoCode>;
  error?: string;
  /** True while a payment is pending: the price must not change then. */
  disabled: boolean;
}

export function PromoCodeField({ promo, error, disabled }: PromoCodeFieldProps) {
  const [isShown, setIsShown] = useState(false);
  const { couponCode, setCouponCode, discountPrice, fetchDiscount, resetDiscount, isLoadingPromo } = promo;
  const hasDiscount = discountPrice > 0;
  const button = hasDiscount ? (
    <TarvikButton
      type="outline"
      color="attention"
      title={strings('delete')}
      disabled={disabled}
      onPress={resetDiscount}
      containerStyle={styles.button}
    />
  ) : (
    <TarvikButton
      type="outline"
      title={strings('confirm')}
      disabled={disabled || !couponCode}
      loading={isLoadingPromo}
      onPress={fetchDiscount}
      containerStyle={styles.button}
    />
  );

  return (
    <View>
      <TarvikButton
        type="outline"
        icon={TicketPercent}
        title={strings('promo_code_prompt')}
        onPress={() => setIsShown(!isShown)}
        containerStyle={styles.prompt}
      />
      {isShown && (
        <TarvikTextInput
          placeholder={strings('enter_coupon_here')}
          value={couponCode}
          // Promo codes copied from a message often have spaces around them.
          onChangeText={(code) => setCouponCode(toLatinDigits(code.trim()))}
          editable={!hasDiscount && !isLoadingPromo}
          autoCapitalize="characters"
          autoCorrect={false}
          errorMessage={error}
          afterText={button}
          submitBehavior="submit"
          onSubmitEditing={() => {
            if (couponCode && !disabled && !hasDiscount) fetchDiscount();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { borderWidth: 0, alignSelf: 'flex-start' },
  button: { borderWidth: 0, minHeight: 40 },
});
