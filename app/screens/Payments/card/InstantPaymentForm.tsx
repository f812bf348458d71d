import { StyleSheet, View } from 'react-native';
import { FormCheckbox, FormTextInput } from '@/app/components/form';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { CardBrand } from './CardBrand';
import {
  type CardForm,
  cardExpiryMask,
  cardNumberMask,
  getCardExpiryError,
  getCardNumberError,
  getSecurityCodeError,
  securityCodeMask,
} from './newCard';

export function InstantPaymentForm({ form }: { form: CardForm }) {
  return (
    <View style={styles.form}>
      <FormTextInput
        form={form}
        name="number"
        title={strings('card_number')}
        placeholder={strings('card_number')}
        check={getCardNumberError}
        mask={cardNumberMask}
        keyboardType="numeric"
        autoComplete="cc-number"
        background="gray"
      />
      <View style={styles.row}>
        <FormTextInput
          form={form}
          name="expiry"
          title={strings('expiration_date')}
          placeholder="25 / 12"
          check={getCardExpiryError}
          mask={cardExpiryMask}
          keyboardType="numeric"
          autoComplete="cc-exp"
          background="gray"
          containerStyle={styles.half}
        />
        <FormTextInput
          form={form}
          name="code"
          title={strings('card_security_code')}
          placeholder={strings('card_security_code')}
          check={getSecurityCodeError}
          mask={securityCodeMask}
          keyboardType="numeric"
          autoComplete="cc-csc"
          background="gray"
          containerStyle={styles.half}
        />
      </View>
      <FormTextInput
        form={form}
        name="holder"
        title={strings('card_name')}
        placeholder={strings('card_name')}
        autoComplete="name"
        background="gray"
      />
      <FormCheckbox form={form} name="isSaved">
        {strings('save_card_for_the_following_payments')}
      </FormCheckbox>
      <View style={styles.accepted}>
        <View style={styles.texts}>
          <TarvikText type="subtitle-3">{strings('payment_desc_1')}</TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {strings('payment_desc_2')}
          </TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {strings('payment_desc_3')}
          </TarvikText>
        </View>
        <CardBrand type="MADA" />
        <CardBrand type="VISA" />
        <CardBrand type="MASTERCARD" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  accepted: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  texts: { flex: 1 },
});
