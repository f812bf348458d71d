import {
  FormPhoneInput,
  FormScreen,
  FormTextInput,
  FormUploadImage,
  getDeedNumberError,
  getMobileNumberError,
  getNationalIdError,
  required,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { useAppRoute } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import type { Variables } from '@/contract/document';
import { colors, TarvikText } from '@/ui-kit';
import { createSurveyingServiceRequest } from './operations';

export function SurveyServiceFormScreen() {
  const { service, note } = useAppRoute<'SurveyServiceFormScreen'>().params;
  const { lang } = appConfig;
  const endForm = useShowSuccessAndLeaveForm();
  const form = useForm({
    key: 'createSurveyingRequest',
    defaultValues: {
      user_name: '',
      phone: '',
      deed_id: '',
      deed_img: '',
      national_id: '',
      location: '',
    } satisfies Omit<Variables<'CREATE_SURVEYING_REQUEST'>['request'], 'service'>,
    submit: async (values) => {
      await createSurveyingServiceRequest({ request: { service: service.code, ...values } });
      endForm('information_sent_confirm');
    },
  });

  const getFieldProps = (key: TranslationKey) => ({ form, title: strings(key), placeholder: strings(key) });
  const [name, phone] = form.watch(['user_name', 'phone']);
  return (
    <FormScreen
      form={form}
      title={service[lang] ?? ''}
      submitTitle={strings('submit')}
      disabled={!name || !phone}
      backgroundColor={colors.GRAY_01}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      <TarvikText>{service[`desc_${lang}`]}</TarvikText>
      <FormTextInput {...getFieldProps('fullname')} name="user_name" check={required} />
      <FormPhoneInput {...getFieldProps('hint_phone')} name="phone" check={getMobileNumberError} />
      <FormTextInput
        {...getFieldProps('deed_code')}
        name="deed_id"
        keyboardType="number-pad"
        check={getDeedNumberError}
      />
      <FormUploadImage
        form={form}
        name="deed_img"
        folder="deeds"
        label={strings('deed_img')}
        placeholder={strings('deed_img')}
      />
      <FormTextInput
        {...getFieldProps('govt_id')}
        name="national_id"
        keyboardType="number-pad"
        check={getNationalIdError}
      />
      <FormTextInput {...getFieldProps('location')} name="location" />
      {note ? (
        <TarvikText type="body-3" color={colors.GRAY_05} textAlign="center">
          {note}
        </TarvikText>
      ) : null}
    </FormScreen>
  );
}
