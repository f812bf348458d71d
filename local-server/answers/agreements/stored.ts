import { randomUUID } from 'node:crypto';
import type { ContractInfoInput, PropertyInfoInput } from '@/contract/generated/server';
import type { World } from '../../world';

const statuses = [
  'pending_wathq',
  'pending_agreement_information',
  'pending_second_acceptance',
  'pending_owner_verification',
  'active',
  'rejected',
  'ended',
] as const;

export type AgreementStatus = (typeof statuses)[number];

export interface StoredAgreement
  extends Pick<PropertyInfoInput, 'category_id' | 'property_deed_id' | 'property_value'> {
  id: number;
  uuid: string;
  user_id: number;
  /** The second party, once it is named: whoever has that number finds the agreement too. */
  second?: { phone: number };
  /** What was agreed on, and when. */
  terms?: ContractInfoInput;
  agreedAt?: number;
  status: AgreementStatus;
}

const FIRST_ID = 4001;

type Property = Pick<StoredAgreement, 'category_id' | 'property_deed_id' | 'property_value'>;

export function addAgreement(
  world: World,
  user_id: number,
  { category_id, property_deed_id, property_value }: Property,
  status: AgreementStatus = 'pending_wathq',
) {
  const all = world.keep(createAgreements);
  return store(all, { user_id, category_id, property_deed_id, property_value, status });
}

function store(all: StoredAgreement[], agreement: Omit<StoredAgreement, 'id' | 'uuid'>) {
  const stored = { ...agreement, id: FIRST_ID + all.length, uuid: randomUUID() };
  all.push(stored);
  return stored;
}

// The broker has one in force with the owner of a villa, after one that ran out at a higher price.
export function createAgreements(world: World) {
  const all: StoredAgreement[] = [];
  const broker = world.findAccount(500000003);
  const owner = world.findAccount(500000002);
  if (!broker || !owner) return all;
  const terms = {
    first_address: 'الرياض، حي الملقا',
    second_name: owner.name,
    second_phone_number: `0${owner.phone}`,
    second_address: 'الرياض، حي حطين',
    contract_duration: 6,
    broker_commission: 2.5,
    is_exclusive: true,
  };
  const daysAgo = (days: number) => Date.now() - days * 86400000;
  const parties = { user_id: broker.user_id, second: owner, terms };
  const villa = { category_id: 3, property_deed_id: '310000000001', ...parties };
  store(all, { ...villa, property_value: 2_600_000, agreedAt: daysAgo(240), status: 'ended' });
  store(all, { ...villa, property_value: 2_450_000, agreedAt: daysAgo(40), status: 'active' });
  return all;
}

/** Agreements made elsewhere, by the listing that they were added to. */
export const createDelegations = () =>
  new Map<number, { delegation_id?: string | null; delegation_img?: string | null }>();

/** The registry, the other party and the owner answer when they are told to. */
export const agreementActions = (world: () => World) => ({
  '/agreement': ({ id, status }: { id: number; status: AgreementStatus }) => {
    const agreement = world()
      .keep(createAgreements)
      .find((one) => one.id === id);
    if (agreement && statuses.includes(status)) agreement.status = status;
    return { found: Boolean(agreement) };
  },
});
