import { StyleSheet, View } from 'react-native';
import { useCreatePayableOrder, useSubmit } from '@/app/components';
import {
  FormStep,
  FormTextInput,
  getDeedNumberError,
  getNationalIdError,
  required,
  useForm,
} from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';
import { createRequest, getDescription } from './operations';
import { parseTitlingServiceInfo } from './parseTitlingServiceInfo';

const empty = { name: '', national_id: '', deed_id: '', city: '', district: '' };

export function RequestListingTitlingFormScreen() {
  const { info } = useAppRoute<'RequestListingTitlingFormScreen'>().params;
  const { confirmation } = info;
  const { resetToMap } = useAppNavigation();
  const orderService = useCreatePayableOrder(createRequest);

  const { submit, isPending, isSending } = useSubmit(
    'createListingTitling',
    async (request: typeof empty) => {
      const { fees: value, transactionType: type_id } = parseTitlingServiceInfo(await getDescription());
      const payFor = await orderService(request);
      payFor({ name: strings('listing_titling'), value, type_id }, () => {
        resetToMap();
        toast({ body: strings('request_listing_titling_success') });
      });
    },
  );
  const form = useForm({
    key: 'confirmListingTitling',
    defaultValues: empty,
    reValidateMode: 'onSubmit',
    submit: (request) =>
      showDialog({
        message: [confirmation.title, confirmation.text].filter(Boolean).join('\n\n'),
        buttons: {
          neutral: { text: strings('cancel') },
          positive: { text: strings('ok'), onPress: () => submit(request) },
        },
        cancelable: true,
      }),
  });

  return (
    <FormStep
      form={form}
      title={strings('listing_titling')}
      progress={[1, 1]}
      isScreenLoading={isPending}
      isSending={isSending}
      contentContainerStyle={styles.page}
    >
      <FormTextInput
        form={form}
        name="name"
        title={`${strings('field_name')} :`}
        placeholder={strings('field_name')}
        check={required}
      />
      <FormTextInput
        form={form}
        name="national_id"
        title={strings('id_number')}
        placeholder={strings('id_number')}
        keyboardType="number-pad"
        check={getNationalIdError}
      />
      <FormTextInput
        form={form}
        name="deed_id"
        title={strings('deed_code')}
        placeholder={strings('deed_code')}
        keyboardType="number-pad"
        check={getDeedNumberError}
      />
      <View style={styles.row}>
        <FormTextInput
          form={form}
          name="city"
          title={`${strings('city')} :`}
          placeholder={strings('city')}
          containerStyle={styles.half}
        />
        <FormTextInput
          form={form}
          name="district"
          title={`${strings('district')} :`}
          placeholder={strings('district')}
          containerStyle={styles.half}
        />
      </View>
    </FormStep>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
