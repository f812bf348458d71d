import { parseNumberInput } from '@/app/core/helpers';
import type { AgreementConfiguration, Commission, FirstRule, SecondRule } from '../configuration';
import type { ContractInfo } from '../operations';

/**
 * Form values of one party: the user or the other party. Both forms have all fields, because some fields can
 * appear in either form.
 */
export interface Party {
  first_address: string;
  first_type: string;
  second_type: string;
  second_name: string;
  second_phone_number: string;
  second_address: string;
  contract_duration: number;
  is_exclusive: boolean | undefined;
  poa_no: string;
  agent_poa_image: string;
  net_commission: string | number;
  broker_commission: string | number;
  agent_commission: string | number;
}

export const emptyParty: Party = {
  first_address: '',
  first_type: 'owner',
  second_type: '',
  second_name: '',
  second_phone_number: '',
  second_address: '',
  contract_duration: 1,
  is_exclusive: undefined,
  poa_no: '',
  agent_poa_image: '',
  net_commission: '',
  broker_commission: '',
  agent_commission: '',
};

interface PartyForm {
  values: Party;
  poa?: boolean;
  commission?: Commission;
}

const readCommission = (value: string | number) => parseNumberInput(String(value));

/**
 * Returns the first commission that was entered in the field `name`. Skips forms that hide this field: they
 * may still contain an old value, from before the user selected another role.
 */
const chooseCommission = (name: Commission['name'], forms: PartyForm[]) =>
  forms
    .filter(({ commission }) => commission?.name === name && commission.options?.length !== 0)
    .map(({ values }) => values[name])
    .find((value) => Boolean(readCommission(value)));

/**
 * Returns the number or the image of the power of attorney, from the first form that contains it. Searches
 * only the forms that show the power of attorney, or all forms if none of them shows it.
 */
function choosePoa(name: 'poa_no' | 'agent_poa_image', forms: PartyForm[]) {
  const visibleForms = forms.filter(({ poa }) => poa);
  return (visibleForms.length ? visibleForms : forms).map(({ values }) => values[name]).find(Boolean);
}

export function getRoleRules(configuration: AgreementConfiguration | undefined, yours: Party, others: Party) {
  const first: FirstRule = configuration?.first_type?.[yours.first_type] ?? {};
  const second: SecondRule = first.second_type?.[others.second_type] ?? {};
  return { first, second };
}

/**
 * Combines both parties' forms into the agreement's terms, which the commission example, the draft, and the
 * final request use.
 */
export function buildAgreementTermsFromParties(
  yours: Party,
  others: Party,
  { first, second }: ReturnType<typeof getRoleRules>,
) {
  const yourForm = { values: yours, poa: first.poa, commission: first.first_commission };
  const otherForm = { values: others, poa: second.poa, commission: second.second_commission };

  return {
    first_address: yours.first_address,
    first_type: yours.first_type,
    second_name: others.second_name,
    second_phone_number: others.second_phone_number,
    second_address: others.second_address,
    second_type: others.second_type,
    net_commission: chooseCommission('net_commission', [otherForm, yourForm]),
    contract_duration: others.contract_duration,
    broker_commission: chooseCommission('broker_commission', [yourForm, otherForm]),
    agent_commission: chooseCommission('agent_commission', [yourForm, otherForm]),
    agent_poa_image: choosePoa('agent_poa_image', [otherForm, yourForm]),
    is_exclusive: others.is_exclusive,
    poa_no: choosePoa('poa_no', [otherForm, yourForm]),
  } satisfies ContractInfo;
}

export type Terms = ReturnType<typeof buildAgreementTermsFromParties>;

const toNumber = (value?: string | number) => (value === undefined ? undefined : readCommission(value));

export const convertCommissionsToNumbers = (terms: Terms): ContractInfo => ({
  ...terms,
  net_commission: toNumber(terms.net_commission),
  broker_commission: toNumber(terms.broker_commission),
  agent_commission: toNumber(terms.agent_commission),
});
