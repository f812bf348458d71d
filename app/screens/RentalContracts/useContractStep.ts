import { type Form, useForm, useShowSuccessAndLeaveForm } from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import type { ContractFields, ContractValues } from './values';

export const residentialContractScreens = [
  'ResidentialContractPartiesForm',
  'ResidentialContractPriceForm',
  'ResidentialContractDetailsFirstForm',
  'ResidentialContractDetailsSecondForm',
] as const;

export const commercialContractScreens = [
  'CommercialContractPartiesForm',
  'CommercialContractPriceForm',
  'CommercialContractDetailsForm',
] as const;

/** Mutation key shared by both contract types, so that only one contract is sent at a time. */
export const CONTRACT_SUBMIT_KEY = 'createRentContract';

type ContractScreen = (typeof residentialContractScreens | typeof commercialContractScreens)[number];

export interface ContractStep {
  form: Form<ContractValues>;
  fields: ContractFields;
}

const usePreviousFields = () => useAppRoute<ContractScreen>().params.fields;

/** Form for one step of a rental contract. Passes the values of all steps so far to the next screen. */
export function useContractStep(nextScreen: ContractScreen, defaultValues: ContractValues): ContractStep {
  const { navigate } = useAppNavigation();
  const fields = usePreviousFields();
  const form = useForm({
    key: `to${nextScreen}`,
    defaultValues,
    submit: (values) => navigate(nextScreen, { fields: { ...fields, ...values } }),
  });
  return { form, fields };
}

interface ContractSubmitOptions {
  defaultValues: ContractValues;
  sendContract: (fields: ContractFields) => Promise<unknown>;
  screens: readonly ContractScreen[];
}

/** Creates the form for the last step of a rental contract. Submitting it sends the values of all steps. */
export function useEjarContractSubmit({
  defaultValues,
  sendContract,
  screens,
}: ContractSubmitOptions): ContractStep {
  const fields = usePreviousFields();
  const endForm = useShowSuccessAndLeaveForm(screens);
  const form = useForm({
    key: CONTRACT_SUBMIT_KEY,
    defaultValues,
    submit: async (values) => {
      await sendContract({ ...fields, ...values });
      endForm('contract_sent');
    },
  });
  return { form, fields };
}
