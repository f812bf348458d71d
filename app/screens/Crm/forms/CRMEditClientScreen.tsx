import { StyleSheet } from 'react-native';
import { type CRMClient, getClient } from '@/app/api/crm';
import { AppLayout } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import {
  FormButtonsGroup,
  FormPage,
  FormTextInput,
  required,
  useFetchSavedFormValues,
  useForm,
} from '@/app/components/form';
import { LoadingOrError } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikTextArea } from '@/ui-kit';
import { getCrmPriorityOptions } from '../options';
import { useCrmClient } from './useCrmClient';

function ClientForm({ client }: { client: CRMClient }) {
  const { client_id: clientId, name, priority } = client;
  const { updateExistingClient } = useCrmClient();
  const form = useForm({
    key: ['updateClient', clientId],
    defaultValues: { name, priority, about: client.about ?? '' },
    reValidateMode: 'onChange',
    submit: (values) => updateExistingClient({ clientId, ...values }),
  });
  const placeholder = strings('enter_here');
  return (
    <FormPage form={form} submitTitle={strings('submit')} contentContainerStyle={styles.fields}>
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
      <FormTextInput
        as={TarvikTextArea}
        multiline
        form={form}
        name="about"
        title={strings('crm_client_about')}
        placeholder={placeholder}
      />
    </FormPage>
  );
}

function EditClient() {
  const { client_id } = useAppRoute<'CRMEditClientScreen'>().params.client;
  const { stored, request } = useFetchSavedFormValues(
    ['updateClient', client_id],
    () => getClient(client_id),
    'clients_not_loaded',
  );
  return (
    <AppLayout headerText={strings('edit_client')} backgroundColor={colors.WHITE}>
      {stored ? <ClientForm client={stored} /> : <LoadingOrError request={request} />}
    </AppLayout>
  );
}

export const CRMEditClientScreen = checkAuth(EditClient, 'CRMClientsScreen');

const styles = StyleSheet.create({ fields: { gap: 16, padding: 16 } });
