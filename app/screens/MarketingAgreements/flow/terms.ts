import { readNumber } from '@/app/core/helpers';
import type { AgreementConfiguration, Commission, FirstRule, SecondRule } from '../configuration';
import type { ContractInfo } from '../operations';

/** What the parties' pages hold, each its own copy: both may ask for the same things. */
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

interface Page {
  held: Party;
  poa?: boolean;
  asked?: Commission;
}

const readCommission = (held: string | number) => readNumber(String(held));

/** Only a page whose role asks for it has a commission: one chosen for a former role is owed to nobody. */
const chooseCommission = (name: Commission['name'], pages: Page[]) =>
  pages
    .filter(({ asked }) => asked?.name === name && asked.options?.length !== 0)
    .map(({ held }) => held[name])
    .find((held) => Boolean(readCommission(held)));

/** What was left in a field that is no longer shown counts where neither page shows that field. */
function choosePoa(name: 'poa_no' | 'agent_poa_image', pages: Page[]) {
  const shown = pages.filter(({ poa }) => poa);
  return (shown.length ? shown : pages).map(({ held }) => held[name]).find(Boolean);
}

export function rulesFor(configuration: AgreementConfiguration | undefined, yours: Party, others: Party) {
  const first: FirstRule = configuration?.first_type?.[yours.first_type] ?? {};
  const second: SecondRule = first.second_type?.[others.second_type] ?? {};
  return { first, second };
}

/** The terms as the parties have agreed on them: example, draft and sending all take them from here. */
export function writeTerms(yours: Party, others: Party, { first, second }: ReturnType<typeof rulesFor>) {
  const yourPage = { held: yours, poa: first.poa, asked: first.first_commission };
  const otherPage = { held: others, poa: second.poa, asked: second.second_commission };

  return {
    first_address: yours.first_address,
    first_type: yours.first_type,
    second_name: others.second_name,
    second_phone_number: others.second_phone_number,
    second_address: others.second_address,
    second_type: others.second_type,
    net_commission: chooseCommission('net_commission', [otherPage, yourPage]),
    contract_duration: others.contract_duration,
    broker_commission: chooseCommission('broker_commission', [yourPage, otherPage]),
    agent_commission: chooseCommission('agent_commission', [yourPage, otherPage]),
    agent_poa_image: choosePoa('agent_poa_image', [otherPage, yourPage]),
    is_exclusive: others.is_exclusive,
    poa_no: choosePoa('poa_no', [otherPage, yourPage]),
  } satisfies ContractInfo;
}

export type Terms = ReturnType<typeof writeTerms>;

const toNumber = (held?: string | number) => (held === undefined ? undefined : readCommission(held));

export const withNumbers = (terms: Terms): ContractInfo => ({
  ...terms,
  net_commission: toNumber(terms.net_commission),
  broker_commission: toNumber(terms.broker_commission),
  agent_commission: toNumber(terms.agent_commission),
});
