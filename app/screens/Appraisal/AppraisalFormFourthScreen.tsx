import { useConfigurations } from '@/app/api/info';
import {
  createRequiredCheck,
  FormStep,
  FormUploadImage,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { newAppraisal } from './operations';
import { appraisalSteps } from './steps';
import { toAppraisalInput } from './toAppraisalInput';

export function AppraisalFormFourthScreen() {
  const { request } = useAppRoute<'AppraisalFormFourthScreen'>().params;
  const { thirdPartyAppraisalConfig } = useConfigurations();
  const endForm = useShowSuccessAndLeaveForm(appraisalSteps);

  const form = useForm({
    key: 'newAppraisal',
    defaultValues: { deed: '', license: '', other: '' },
    submit: async ({ deed, license, other }) => {
      await newAppraisal({
        ...toAppraisalInput(request),
        partner_id: thirdPartyAppraisalConfig?.partner_id ?? undefined,
        deed_attachment: deed,
        building_license_attachment: license || undefined,
        other_attachments: other || undefined,
      });
      endForm('appraisal_success_message');
    },
  });

  const document = {
    form,
    folder: 'deeds',
    pdf: true,
    placeholder: strings('choose_pdf_or_image'),
  } as const;
  return (
    <FormStep
      form={form}
      title={strings('appraisal_step_4')}
      progress={[4, 4]}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      <FormUploadImage
        {...document}
        name="deed"
        label={`${strings('ejar_contract_attach_deed_image')} :`}
        check={createRequiredCheck('deed_image_error')}
      />
      <FormUploadImage {...document} name="license" label={`${strings('construction_license')} :`} />
      <FormUploadImage {...document} name="other" label={`${strings('other_contracts')} :`} />
    </FormStep>
  );
}
