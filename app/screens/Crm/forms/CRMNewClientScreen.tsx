import { useEffect, useRef } from 'react';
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
  mobileNumber,
  required,
  useForm,
} from '@/app/components/form';
import { strings } from '@/app/texts';
import { wallClock } from '@/platform/clock';
import { TarvikTextArea } from '@/ui-kit';
import { priorityOptions, sourceOptions } from '../options';
import { reminderField } from '../reminders';
import { ListingChoice } from './ListingChoice';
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
  const { setValue } = form;
  const isFromApp = form.watch('source') === 'tarvik';
  const needsReminder = form.watch('reminder');

  const hadReminder = useRef(false);
  useEffect(() => {
    if (!needsReminder || hadReminder.current) return;
    hadReminder.current = true;
    setValue('reminderTime', wallClock());
  }, [needsReminder, setValue]);

  const here = strings('enter_here');
  return (
    <FormScreen
      form={form}
      title={strings('new_client')}
      submitTitle={strings('submit')}
      contentContainerStyle={styles.fields}
    >
      <FormButtonsGroup form={form} name="source" title={strings('source')} items={sourceOptions()} />
      <FormField form={form} name="listingId" hidden={!isFromApp} check={required}>
        {({ value, change, errorMessage }) => (
          <ListingChoice
            listingId={value}
            errorMessage={errorMessage}
            onChoose={({ id, category }) => {
              change(id);
              setValue('category', category);
            }}
          />
        )}
      </FormField>
      {!isFromApp && (
        <FormField form={form} name="category">
          {({ value, change }) => (
            <CategoryPicker withAll={false} selectedCategory={value} onChange={change} />
          )}
        </FormField>
      )}
      <FormPhoneInput
        form={form}
        name="phone"
        title={strings('crm_client_phone')}
        check={[required, mobileNumber]}
      />
      <FormTextInput
        form={form}
        name="name"
        title={strings('crm_client_name')}
        placeholder={here}
        check={required}
      />
      <FormButtonsGroup
        form={form}
        name="priority"
        title={strings('crm_client_priority')}
        items={priorityOptions()}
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
        {...reminderField()}
        form={form}
        name="reminderTime"
        hidden={!needsReminder}
        placeholder={here}
      />
      <FormTextInput
        as={TarvikTextArea}
        multiline
        form={form}
        name="nextStep"
        title={strings('crm_client_next_step')}
        placeholder={here}
      />
    </FormScreen>
  );
}

export const CRMNewClientScreen = checkAuth(NewClientForm, 'CRMTasksListScreen');

const styles = StyleSheet.create({ fields: { gap: 16, padding: 16 } });
