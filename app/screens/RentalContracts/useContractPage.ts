import { useIsMutating } from '@tanstack/react-query';
import { endForm, type Form, useForm } from '@/app/components/form';
import { useAppNavigation, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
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
  isSending?: boolean;
}

const useFields = () => useAppRoute<PageName>().params.fields;

/** A page whose values go on to the next one, with those of the pages before it. */
export function useContractPage(next: PageName, defaultValues: ContractValues): ContractPage {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const fields = useFields();
  const form = useForm({
    key: `to${next}`,
    defaultValues,
    submit: (values) => {
      // The page may have been left while a file was still on its way.
      if (isCurrentScreen()) navigate(next, { fields: { ...fields, ...values } });
    },
  });
  return { form, fields };
}

interface Submission {
  key: 'createResidentialRentContract' | 'createCommercialRentContract';
  defaultValues: ContractValues;
  send: (fields: ContractFields) => Promise<unknown>;
  pages: readonly PageName[];
}

/** The last page, which sends what all of them hold. */
export function useEjarContractSubmit({ key, defaultValues, send, pages }: Submission): ContractPage {
  const fields = useFields();
  const form = useForm({
    key,
    defaultValues,
    submit: async (values) => endForm(await send({ ...fields, ...values }), 'contract_sent', pages),
  });
  // The page may have been left and opened again meanwhile: a second contract would go out.
  const isSending = useIsMutating({ mutationKey: [key] }) > 0;
  return { form, fields, isSending };
}
