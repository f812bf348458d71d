import { type Form, FormUploadImage, required } from '@/app/components/form';
import { strings, type TranslationKey } from '@/app/texts';
import type { ContractValues } from '../values';

interface ContractDocumentProps {
  form: Form<ContractValues>;
  name: 'deed_image' | 'power_of_attorney_image' | 'cr_image';
  label: TranslationKey;
}

// A box of half the width is too low for the name of a document under its icon, or for a large text.
const box = { aspectRatio: 'auto', minHeight: 76 } as const;

export const ContractDocument = ({ form, name, label }: ContractDocumentProps) => (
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
