import { StyleSheet } from 'react-native';
import { checkAuth } from '@/app/components/auth';
import { FormButtonsGroup, FormScreen, FormTextInput, required, useForm } from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikTextArea } from '@/ui-kit';
import { priorityOptions } from '../options';
import { useCrmClient } from './useCrmClient';

function EditClientForm() {
  const { client } = useAppRoute<'CRMEditClientScreen'>().params;
  const { client_id: clientId, name, priority } = client;
  const { updateExistingClient } = useCrmClient();
  const form = useForm({
    key: ['updateClient', clientId],
    defaultValues: { name, priority, about: client.about ?? '' },
    reValidateMode: 'onChange',
    submit: (values) => updateExistingClient({ clientId, ...values }),
  });
  const here = strings('enter_here');
  return (
    <FormScreen
      form={form}
      title={strings('edit_client')}
      submitTitle={strings('submit')}
      contentContainerStyle={styles.fields}
    >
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
      <FormTextInput
        as={TarvikTextArea}
        multiline
        form={form}
        name="about"
        title={strings('crm_client_about')}
        placeholder={here}
      />
    </FormScreen>
  );
}

export const CRMEditClientScreen = checkAuth(EditClientForm, 'CRMClientsScreen');

const styles = StyleSheet.create({ fields: { gap: 16, padding: 16 } });
