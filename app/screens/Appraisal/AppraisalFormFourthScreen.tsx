import { useState } from 'react';
import { useConfigurations } from '@/app/api/info';
import { FormStep, FormUploadImage, requiredWith, useEndForm, useForm } from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { strings } from '@/app/texts';
import { newAppraisal } from './operations';
import { forgetSteps, readSteps, steps } from './steps';
import { writeRequest } from './writeRequest';

export function AppraisalFormFourthScreen() {
  const { navigate } = useAppNavigation();
  const { thirdPartyAppraisalConfig } = useConfigurations();
  const endForm = useEndForm(steps);
  // The next appraisal may be begun, and keep its own, while this one's documents are on their way.
  const [earlier] = useState(readSteps);

  const form = useForm({
    key: 'newAppraisal',
    defaultValues: { deed: '', license: '', other: '' },
    submit: async ({ deed, license, other }) => {
      const [requester, property, place] = await earlier;
      if (!requester || !property || !place) {
        showFailure(strings('error_something_wrong'));
        return navigate('AppraisalFormFirstScreen');
      }
      await newAppraisal({
        ...writeRequest(requester, property, place),
        partner_id: thirdPartyAppraisalConfig?.partner_id ?? undefined,
        deed_attachment: deed,
        building_license_attachment: license || undefined,
        other_attachments: other || undefined,
      });
      endForm('appraisal_success_message');
      await forgetSteps();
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
        check={requiredWith('deed_image_error')}
      />
      <FormUploadImage {...document} name="license" label={`${strings('construction_license')} :`} />
      <FormUploadImage {...document} name="other" label={`${strings('other_contracts')} :`} />
    </FormStep>
  );
}
