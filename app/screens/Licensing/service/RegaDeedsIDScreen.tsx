import MessageCircleQuestion from 'lucide-react-native/icons/message-circle-question-mark';
import { StyleSheet, View } from 'react-native';
import {
  FormButtonsGroup,
  FormDatePicker,
  FormPhoneInput,
  FormTextInput,
  getMobileNumberError,
  required,
} from '@/app/components/form';
import { AddingListingLayout } from '@/app/screens/Adding';
import { openSupportMessenger } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { useDeedForm } from './useDeedForm';

const ownerIdTitle = {
  single_owner: 'owner_id_short',
  multiple_owners: 'multi_owner_id',
  cr: 'commercial_registration_number',
} as const;

const createLengthCheck = (min: number, max: number, error: TranslationKey) => (value: string) =>
  (value.length < min || value.length > max) && strings(error);

/** Asks for the property's deed and owner, which are needed for an ad license. */
export function RegaDeedsIDScreen() {
  const { form, completeLater } = useDeedForm();
  const ownerType = form.watch('rega_deed_owner_type');
  const hasAgent = ownerType !== 'single_owner';
  return (
    <AddingListingLayout
      headerText={strings('add_listing')}
      progress={{ currentPage: 2, totalPages: 2 }}
      onPrev={completeLater}
      backText={strings('complete_later')}
      onNext={form.submit}
      isScreenLoading={form.isBusy}
      scrollViewRef={form.fieldRegistry.scrollViewRef}
    >
      <View style={styles.fields}>
        <FormButtonsGroup
          form={form}
          name="rega_deed_owner_type"
          title={strings('deed_owner_type')}
          items={[
            { label: strings('individual'), value: 'single_owner' },
            { label: strings('multi_owner'), value: 'multiple_owners' },
            { label: strings('company'), value: 'cr' },
          ]}
        />
        <FormTextInput
          form={form}
          name="rega_deed_id"
          title={strings('deed_number')}
          placeholder={strings('deed_number')}
          keyboardType="number-pad"
          check={[required, createLengthCheck(12, 15, 'error_invalid_deed_id')]}
        />
        <FormTextInput
          form={form}
          name="rega_deed_owner_id"
          title={strings(ownerIdTitle[ownerType])}
          placeholder={strings('enter_here')}
          keyboardType="number-pad"
          check={[required, createLengthCheck(10, 10, 'error_invalid_owner_id')]}
        />
        <FormTextInput
          form={form}
          name="rega_contract_approver_id"
          hidden={!hasAgent}
          title={strings('poa_agent_id')}
          placeholder={strings('poa_agent_id')}
          keyboardType="number-pad"
          check={[required, createLengthCheck(10, 10, 'error_invalid_poa_agent_id')]}
        />
        <FormTextInput
          form={form}
          name="rega_contract_approver_poa"
          hidden={!hasAgent}
          title={strings('poa_id')}
          placeholder={strings('poa_id')}
          keyboardType="number-pad"
          check={[required, createLengthCheck(7, 12, 'error_invalid_poa_id')]}
        />
        <FormDatePicker
          form={form}
          name="rega_contract_approver_birth_date_timestamp"
          title={strings(hasAgent ? 'agent_birthdate' : 'owner_birthdate')}
          check={required}
        />
        <FormPhoneInput
          form={form}
          name="rega_contract_approver_phone_number"
          title={strings(hasAgent ? 'agent_phone_number' : 'owner_phone_number')}
          placeholder={strings('enter_here')}
          check={[required, getMobileNumberError]}
        />
        <View style={styles.help}>
          <MessageCircleQuestion size={20} color={colors.BLUE} />
          <TarvikText pressableColor={colors.BLUE} onPress={openSupportMessenger}>
            {strings('contact_us_button')}
          </TarvikText>
        </View>
      </View>
    </AddingListingLayout>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  help: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
