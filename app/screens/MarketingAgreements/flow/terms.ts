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

type Asked = Pick<SecondRule, 'poa'> & { commission?: Commission };
type SharedField = 'poa_no' | 'agent_poa_image' | Commission['name'];

interface Page {
  held: Party;
  asked: Asked;
}

const readCommission = (held: string | number) => readNumber(String(held));

const isAsked = (name: SharedField, { poa, commission }: Asked) =>
  name === 'poa_no' || name === 'agent_poa_image' ? Boolean(poa) : commission?.name === name;

/**
 * The first page that holds a value. What was left in a field that is no longer shown counts only
 * where neither page shows that field.
 */
function choose<Name extends SharedField>(name: Name, pages: Page[], isSet: (held: Party[Name]) => boolean) {
  const shown = pages.filter(({ asked }) => isAsked(name, asked));
  const values = (shown.length ? shown : pages).map(({ held }) => held[name]);
  return values.find(isSet);
}

export function rulesFor(configuration: AgreementConfiguration | undefined, yours: Party, others: Party) {
  const first: FirstRule = configuration?.first_type?.[yours.first_type] ?? {};
  const second: SecondRule = first.second_type?.[others.second_type] ?? {};
  return { first, second };
}

/** The terms as the parties have agreed on them: example, draft and sending all take them from here. */
export function writeTerms(yours: Party, others: Party, { first, second }: ReturnType<typeof rulesFor>) {
  const yourPage = { held: yours, asked: { poa: first.poa, commission: first.first_commission } };
  const otherPage = { held: others, asked: { poa: second.poa, commission: second.second_commission } };
  const commission = (name: Commission['name'], ...pages: Page[]) =>
    choose(name, pages, (held) => Boolean(readCommission(held)));

  return {
    first_address: yours.first_address,
    first_type: yours.first_type,
    second_name: others.second_name,
    second_phone_number: others.second_phone_number,
    second_address: others.second_address,
    second_type: others.second_type,
    net_commission: commission('net_commission', otherPage, yourPage),
    contract_duration: others.contract_duration,
    broker_commission: commission('broker_commission', yourPage, otherPage),
    agent_commission: commission('agent_commission', yourPage, otherPage),
    agent_poa_image: choose('agent_poa_image', [otherPage, yourPage], Boolean),
    is_exclusive: others.is_exclusive,
    poa_no: choose('poa_no', [otherPage, yourPage], Boolean),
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
