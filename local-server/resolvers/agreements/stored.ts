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
  /** The other party, once entered. The user with this phone number sees the agreement too. */
  second?: { phone: number };
  /** The terms, set when the other party is entered. */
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
  const agreements = world.getOrCreate(createAgreements);
  return storeAgreement(agreements, { user_id, category_id, property_deed_id, property_value, status });
}

function storeAgreement(agreements: StoredAgreement[], agreement: Omit<StoredAgreement, 'id' | 'uuid'>) {
  const stored = { ...agreement, id: FIRST_ID + agreements.length, uuid: randomUUID() };
  agreements.push(stored);
  return stored;
}

// Creates the sample broker's agreements with the owner of a villa: one has ended, one is active.
export function createAgreements(world: World) {
  const agreements: StoredAgreement[] = [];
  const broker = world.findSampleAccount(500000003);
  const owner = world.findSampleAccount(500000002);
  if (!broker || !owner) return agreements;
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
  storeAgreement(agreements, {
    ...villa,
    property_value: 2_600_000,
    agreedAt: daysAgo(240),
    status: 'ended',
  });
  storeAgreement(agreements, {
    ...villa,
    property_value: 2_450_000,
    agreedAt: daysAgo(40),
    status: 'active',
  });
  return agreements;
}

/** Creates the store for agreements that were made outside the app, by listing id. */
export const createExternalAgreements = () =>
  new Map<number, { delegation_id?: string | null; delegation_img?: string | null }>();

/** Creates the `/__control` endpoint that sets an agreement's status, as if the other party had responded. */
export const createAgreementControlEndpoints = (getWorld: () => World) => ({
  '/agreement': ({ id, status }: { id: number; status: AgreementStatus }) => {
    const agreement = getWorld()
      .getOrCreate(createAgreements)
      .find((agreement) => agreement.id === id);
    if (agreement && statuses.includes(status)) agreement.status = status;
    return { found: Boolean(agreement) };
  },
});
