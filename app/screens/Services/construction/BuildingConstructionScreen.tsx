import { getPhoneError } from '@/app/components/auth';
import {
  createRequiredCheck,
  FormScreen,
  FormTextInput,
  PhoneInput,
  required,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { requestConstruction } from '../operations';
import { constructionServices } from './services';

const MIN_DESCRIPTION_LENGTH = 8;

export function BuildingConstructionScreen() {
  const { service } = useAppRoute<'BuildingConstructionScreen'>().params;
  const { user } = useUser();
  // The session may be restored after the form has opened, so `user` can arrive late.
  const ownPhone = user?.phone?.toString();
  const endForm = useShowSuccessAndLeaveForm();
  const form = useForm({
    key: ['requestConstruction', service],
    defaultValues: { phone: '', city: '', description: '' },
    submit: async ({ phone, ...values }) => {
      await requestConstruction({
        type: 'construction',
        construction: { ...values, phone: ownPhone ?? phone, type: service },
      });
      endForm('information_sent_confirm');
    },
  });

  const intro = constructionServices[service]?.intro;
  return (
    <FormScreen
      form={form}
      title={strings('building_and_construction')}
      submitTitle={strings('submit')}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      {intro && <TarvikText color={colors.GRAY_05}>{strings(intro)}</TarvikText>}
      {ownPhone ? (
        <PhoneInput title={strings('mobile_#')} value={ownPhone} editable={false} />
      ) : (
        <FormTextInput
          form={form}
          name="phone"
          as={PhoneInput}
          title={strings('mobile_#')}
          placeholder={strings('mobile_#')}
          check={getPhoneError}
        />
      )}
      <FormTextInput
        form={form}
        name="city"
        title={strings('loan_city')}
        placeholder={strings('city')}
        check={createRequiredCheck('error_add_your_city')}
      />
      <FormTextInput
        form={form}
        name="description"
        title={strings('description')}
        placeholder={strings('enter_here')}
        multiline
        numberOfLines={4}
        check={(text) => required(text.length < MIN_DESCRIPTION_LENGTH ? '' : text)}
      />
    </FormScreen>
  );
}
