import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CategoryPicker } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import {
  FormButtonsGroup,
  FormDatePicker,
  FormField,
  FormPhoneInput,
  FormScreen,
  FormTextInput,
  getMobileNumberError,
  required,
  useForm,
} from '@/app/components/form';
import { strings } from '@/app/texts';
import { localTimeAsUtc } from '@/platform/clock';
import { TarvikTextArea } from '@/ui-kit';
import { getClientSourceOptions, getCrmPriorityOptions } from '../options';
import { getReminderFieldProps } from '../reminders';
import { ListingChoiceField } from './ListingChoiceField';
import { type NewClient, useCrmClient } from './useCrmClient';

const empty: NewClient = {
  source: 'tarvik',
  listingId: undefined,
  category: 1,
  phone: '',
  name: '',
  priority: 'normal',
  reminder: false,
  reminderTime: undefined,
  nextStep: '',
};

function NewClientForm() {
  const { createNew } = useCrmClient();
  const form = useForm({
    key: 'createClientTask',
    defaultValues: empty,
    reValidateMode: 'onChange',
    submit: createNew,
  });
  const { getValues, setValue } = form;
  const isFromApp = form.watch('source') === 'tarvik';
  const needsReminder = form.watch('reminder');

  useEffect(() => {
    if (needsReminder && !getValues('reminderTime')) setValue('reminderTime', localTimeAsUtc());
  }, [needsReminder, getValues, setValue]);

  const placeholder = strings('enter_here');
  return (
    <FormScreen
      form={form}
      title={strings('new_client')}
      submitTitle={strings('submit')}
      contentContainerStyle={styles.fields}
    >
      <FormButtonsGroup
        form={form}
        name="source"
        title={strings('source')}
        items={getClientSourceOptions()}
      />
      <FormField form={form} name="listingId" hidden={!isFromApp} check={required}>
        {({ value, setFieldValue, errorMessage }) => (
          <ListingChoiceField
            listingId={value}
            errorMessage={errorMessage}
            onChoose={({ id, category }) => {
              setFieldValue(id);
              setValue('category', category);
            }}
          />
        )}
      </FormField>
      {!isFromApp && (
        <FormField form={form} name="category">
          {({ value, setFieldValue }) => (
            <CategoryPicker withAll={false} selectedCategory={value} onChange={setFieldValue} />
          )}
        </FormField>
      )}
      <FormPhoneInput
        form={form}
        name="phone"
        title={strings('crm_client_phone')}
        check={[required, getMobileNumberError]}
      />
      <FormTextInput
        form={form}
        name="name"
        title={strings('crm_client_name')}
        placeholder={placeholder}
        check={required}
      />
      <FormButtonsGroup
        form={form}
        name="priority"
        title={strings('crm_client_priority')}
        items={getCrmPriorityOptions()}
      />
      <FormButtonsGroup
        form={form}
        name="reminder"
        title={strings('crm_client_reminder')}
        items={[
          { label: strings('yes'), value: true },
          { label: strings('no'), value: false },
        ]}
      />
      <FormDatePicker
        {...getReminderFieldProps()}
        form={form}
        name="reminderTime"
        hidden={!needsReminder}
        placeholder={placeholder}
      />
      <FormTextInput
        as={TarvikTextArea}
        multiline
        form={form}
        name="nextStep"
        title={strings('crm_client_next_step')}
        placeholder={placeholder}
      />
    </FormScreen>
  );
}

export const CRMNewClientScreen = checkAuth(NewClientForm, 'CRMTasksListScreen');

const styles = StyleSheet.create({ fields: { gap: 16, padding: 16 } });
