import { useEffect, useState } from 'react';
import { updateFinancialSettings } from '@/app/api/users';
import {
  FormDropdown,
  FormScreen,
  FormTextInput,
  required,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import { isOnlyNumber } from '@/app/domain';
import { fetchAuthState, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, normalizeNumberInput, spacing, TarvikCheckbox, TarvikTextInput } from '@/ui-kit';

const banks = [
  'ALRAJIHI',
  'ALAHLI',
  'RIYADH',
  'SAAB',
  'ALBILAD',
  'ALJAZERA',
  'SAIB',
  'ALFRANSI',
  'ANB',
  'ALINMA',
] as const;
type Bank = (typeof banks)[number];

const COUNTRY = 'SA';
const IBAN_LENGTH = 22;
const VAT_LENGTH = 15;

/** Removes the country code from an IBAN, because the input shows the code as a separate label. */
const parseIban = (text: string) => normalizeNumberInput(text).replace(/^SA/i, '');

// Less padding, so that a whole IBAN in large text fits on a small screen.
const ibanStyle = { paddingHorizontal: 8 };
const field = { containerStyle: spacing.mb4 };

export function UpdateFinancialSettingsScreen() {
  const { goBack } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  const { user, updateAuthUser } = useUser();
  const [isConfirmed, setIsConfirmed] = useState(true);
  // Reload the user, because the IBAN may have been changed on another device. Otherwise, saving this form
  // would overwrite the new IBAN with the old IBAN.
  useEffect(() => {
    fetchAuthState();
  }, []);

  const form = useForm({
    key: 'updateFinancialSettings',
    defaultValues: { iban_bank: undefined as Bank | undefined, iban: '', vat_number: '' },
    // Shows the user data stored on the device first, then the server's data.
    stored: user && {
      iban_bank: user.iban_bank as Bank | null,
      iban: user.iban && parseIban(user.iban),
      vat_number: user.vat_number,
    },
    reValidateMode: 'onChange',
    submit: async ({ iban_bank, iban, vat_number }) => {
      if (!iban_bank) return;
      updateAuthUser(await updateFinancialSettings({ iban_bank, iban: COUNTRY + iban, vat_number }));
      endForm('save_success', goBack);
    },
  });

  return (
    <FormScreen
      form={form}
      title={strings('financial_settings')}
      submitTitle={strings('save')}
      disabled={!isConfirmed}
      backgroundColor={colors.GRAY_01}
    >
      <TarvikTextInput
        {...field}
        title={strings('bank_account_holder_name')}
        value={user?.name ?? ''}
        editable={false}
      />
      <FormDropdown
        {...field}
        form={form}
        name="iban_bank"
        title={strings('bank_name')}
        items={banks.map((value) => ({ value, label: strings(`bank_${value}`) }))}
        check={required}
      />
      <FormTextInput
        {...field}
        form={form}
        name="iban"
        title={strings('bank_account_number')}
        keyboardType="number-pad"
        prefixLabel={COUNTRY}
        localeIndependentLabel
        customStyle={ibanStyle}
        parse={parseIban}
        check={[
          required,
          (iban) =>
            !(isOnlyNumber(iban) && iban.length === IBAN_LENGTH) && strings('error_invalid_iban_account'),
        ]}
      />
      <FormTextInput
        {...field}
        form={form}
        name="vat_number"
        title={strings('vat_account_number')}
        keyboardType="number-pad"
        check={(number) =>
          number !== '' && number.length !== VAT_LENGTH && strings('error_invalid_vat_account')
        }
      />
      <TarvikCheckbox value={isConfirmed} onValueChange={setIsConfirmed}>
        {strings('bank_correct_agreement')}
      </TarvikCheckbox>
    </FormScreen>
  );
}
