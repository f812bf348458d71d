import { useEffect } from 'react';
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

type PageName = (typeof residentialPages | typeof commercialPages)[number];

export interface ContractPage {
  form: Form<ContractValues>;
  fields: ContractFields;
}

const useFields = () => useAppRoute<PageName>().params.fields;

// What stands on the pages of a contract whose user has gone back to an earlier one. All pages share
// the `ui` that the contract was begun with.
const written = new WeakMap<ContractFields['ui'], Partial<Record<string, ContractValues>>>();

interface PageOptions {
  key: string;
  defaultValues: ContractValues;
  submit: (values: ContractValues, fields: ContractFields) => unknown;
}

function usePageForm({ key, defaultValues, submit }: PageOptions): ContractPage {
  const fields = useFields();
  const pages = written.get(fields.ui) ?? {};
  written.set(fields.ui, pages);
  const form = useForm({
    key,
    defaultValues: { ...defaultValues, ...pages[key] },
    submit: (values) => submit(values, fields),
  });
  const { getValues } = form;
  useEffect(
    () => () => {
      pages[key] = getValues();
    },
    [pages, key, getValues],
  );
  return { form, fields };
}

/** A page whose values go on to the next one, with those of the pages before it. */
export function useContractPage(next: PageName, defaultValues: ContractValues): ContractPage {
  const { navigate } = useAppNavigation();
  return usePageForm({
    key: `to${next}`,
    defaultValues,
    submit: (values, fields) => navigate(next, { fields: { ...fields, ...values } }),
  });
}

interface Submission {
  key: 'createResidentialRentContract' | 'createCommercialRentContract';
  defaultValues: ContractValues;
  send: (fields: ContractFields) => Promise<unknown>;
  pages: readonly PageName[];
}

/** The last page, which sends what all of them hold. */
export function useEjarContractSubmit({ key, defaultValues, send, pages }: Submission): ContractPage {
  const endForm = useEndForm(pages);
  return usePageForm({
    key,
    defaultValues,
    submit: async (values, fields) => {
      await send({ ...fields, ...values });
      endForm('contract_sent');
    },
  });
}
