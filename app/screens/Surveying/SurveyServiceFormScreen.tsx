import {
  deedNumber,
  FormPhoneInput,
  FormScreen,
  FormTextInput,
  FormUploadImage,
  mobileNumber,
  nationalId,
  required,
  useEndForm,
  useForm,
} from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { useAppRoute } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { createSurveyingServiceRequest } from './operations';

export function SurveyServiceFormScreen() {
  const { service, note } = useAppRoute<'SurveyServiceFormScreen'>().params;
  const { lang } = appConfig;
  const endForm = useEndForm();
  const form = useForm({
    key: 'createSurveyingRequest',
    defaultValues: { user_name: '', phone: '', deed_id: '', deed_img: '', national_id: '', location: '' },
    submit: async (typed) => {
      await createSurveyingServiceRequest({ request: { service: service.code, ...typed } });
      endForm('information_sent_confirm');
    },
  });

  const named = (key: TranslationKey) => ({ form, title: strings(key), placeholder: strings(key) });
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
      <FormTextInput {...named('fullname')} name="user_name" check={required} />
      <FormPhoneInput {...named('hint_phone')} name="phone" check={mobileNumber} />
      <FormTextInput {...named('deed_code')} name="deed_id" keyboardType="number-pad" check={deedNumber} />
      <FormUploadImage
        form={form}
        name="deed_img"
        folder="deeds"
        label={strings('deed_img')}
        placeholder={strings('deed_img')}
      />
      <FormTextInput {...named('govt_id')} name="national_id" keyboardType="number-pad" check={nationalId} />
      <FormTextInput {...named('location')} name="location" />
      {note ? (
        <TarvikText type="body-3" color={colors.GRAY_05} textAlign="center">
          {note}
        </TarvikText>
      ) : null}
    </FormScreen>
  );
}
