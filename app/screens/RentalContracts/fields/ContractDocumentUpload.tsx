import { type Form, FormUploadImage, required } from '@/app/components/form';
import { strings, type TranslationKey } from '@/app/texts';
import type { ContractValues } from '../values';

interface ContractDocumentUploadProps {
  form: Form<ContractValues>;
  name: 'deed_image' | 'power_of_attorney_image' | 'cr_image';
  label: TranslationKey;
}

// Replaces the fixed aspect ratio of the upload box with a minimum height. If two boxes share a row, the
// fixed ratio would make them too low for a file name or a large font.
const box = { aspectRatio: 'auto', minHeight: 76 } as const;

export const ContractDocumentUpload = ({ form, name, label }: ContractDocumentUploadProps) => (
  <FormUploadImage
    form={form}
    name={name}
    folder="deeds"
    pdf
    label={strings(label)}
    placeholder={strings('choose_pdf_or_image')}
    centerContainerStyle={box}
    check={required}
  />
);
