import { type Form, FormTextInput, FormUploadImage } from '@/app/components/form';
import { strings } from '@/app/texts';
import { aPowerOfAttorney, required } from './checks';
import type { Party } from './terms';

/** The power of attorney of whoever acts for somebody else. */
export const PoaFields = ({ form }: { form: Form<Party> }) => (
  <>
    <FormTextInput
      form={form}
      name="poa_no"
      title={strings('deed_number')}
      placeholder={strings('deed_number')}
      keyboardType="number-pad"
      check={[required, aPowerOfAttorney]}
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
