import { type Form, FormTextInput } from '@/app/components/form';
import { strings } from '@/app/texts';
import { TarvikTextArea } from '@/ui-kit';
import type { ContractValues } from '../values';

export const ContractNotesInput = ({ form }: { form: Form<ContractValues> }) => (
  <FormTextInput
    as={TarvikTextArea}
    multiline
    form={form}
    name="notes"
    title={strings('ejar_contract_notes')}
    placeholder={strings('ejar_contract_notes_placeholder')}
  />
);
