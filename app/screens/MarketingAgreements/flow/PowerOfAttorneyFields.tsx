import { type Form, FormTextInput, FormUploadImage } from '@/app/components/form';
import { strings } from '@/app/texts';
import { getPowerOfAttorneyError, required } from './checks';
import type { Party } from './terms';

/** Asks for the power of attorney of a party who acts for someone else. */
export const PowerOfAttorneyFields = ({ form }: { form: Form<Party> }) => (
  <>
    <FormTextInput
      form={form}
      name="poa_no"
      title={strings('deed_number')}
      placeholder={strings('deed_number')}
      keyboardType="number-pad"
      check={[required, getPowerOfAttorneyError]}
    />
    <FormUploadImage
      form={form}
      name="agent_poa_image"
      label={strings('deed_image')}
      folder="deeds"
      pdf
      check={required}
    />
  </>
);
