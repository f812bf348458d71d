/*
 * Sends a consultancy request from a form whose one field, the phone number, is read-only. The
 * number comes from the user state and the partner from the configurations, and both go into the
 * mutation on submit. The exported screen is this form wrapped in `checkAuth`.
 */
import { useConfigurations } from '@/app/api/info';
import { checkAuth } from '@/app/components/auth';
import { FormScreen, FormTextInput, useForm, useShowSuccessAndLeaveForm } from '@/app/components/form';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { newConsultancy } from './operations';

function ConsultancyForm() {
  const { user } = useUser();
  const { thirdPartyAppraisalConfig } = useConfigurations();
  const endForm = useShowSuccessAndLeaveForm();
  const form = useForm({
    key: 'newConsultancy',
    defaultValues: { phone: String(user?.phone ?? '') },
    // The success message depends on the request: if `newConsultancy` rejects, `endForm` is not
    // reached and the error passes to `useForm`.
    submit: async ({ phone }) => {
      // A user without a phone has '' in the form, which becomes `undefined` here, as does a
      // partner id that is null.
      await newConsultancy({
        partner_id: thirdPartyAppraisalConfig?.partner_id ?? undefined,
        requester_phone: phone || undefined,
      });
      endForm('appraisal_success_message');
    },
  });

  return (
    <FormScreen
      form={form}
      title={strings('request_real_estate_consultancy_button')}
      submitTitle={strings('submit')}
      backgroundColor={colors.GRAY_01}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      <FormTextInput
        form={form}
        name="phone"
        title={strings('phone')}
        placeholder={strings('phone')}
        keyboardType="phone-pad"
        editable={false}
      />
      <TarvikText type="body-3" color={colors.GRAY_05}>
        {strings('consultancy_note')}
      </TarvikText>
    </FormScreen>
  );
}

export const ConsultancyFormScreen = checkAuth(ConsultancyForm, 'ConsultancyFormScreen');
