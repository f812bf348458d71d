import { type Form, useEndForm, useForm } from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import type { ContractFields, ContractValues } from './values';

export const residentialPages = [
  'ResidentialContractPartiesForm',
  'ResidentialContractPriceForm',
  'ResidentialContractDetailsFirstForm',
  'ResidentialContractDetailsSecondForm',
] as const;

export const commercialPages = [
  'CommercialContractPartiesForm',
  'CommercialContractPriceForm',
  'CommercialContractDetailsForm',
] as const;

/** One contract of either kind at a time. */
export const CONTRACT_ORDER = 'createRentContract';

type PageName = (typeof residentialPages | typeof commercialPages)[number];

export interface ContractPage {
  form: Form<ContractValues>;
  fields: ContractFields;
}

const useFields = () => useAppRoute<PageName>().params.fields;

/** A page whose values go on to the next one, with those of the pages before it. */
export function useContractPage(next: PageName, defaultValues: ContractValues): ContractPage {
  const { navigate } = useAppNavigation();
  const fields = useFields();
  const form = useForm({
    key: `to${next}`,
    defaultValues,
    submit: (values) => navigate(next, { fields: { ...fields, ...values } }),
  });
  return { form, fields };
}

interface Submission {
  defaultValues: ContractValues;
  send: (fields: ContractFields) => Promise<unknown>;
  pages: readonly PageName[];
}

/** The last page, which sends what all of them hold. */
export function useEjarContractSubmit({ defaultValues, send, pages }: Submission): ContractPage {
  const fields = useFields();
  const endForm = useEndForm(pages);
  const form = useForm({
    key: CONTRACT_ORDER,
    defaultValues,
    submit: async (values) => {
      await send({ ...fields, ...values });
      endForm('contract_sent');
    },
  });
  return { form, fields };
}
