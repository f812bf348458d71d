import type { LicensingRequestOwnerTypes } from '@/contract/generated/server';
import type { World } from '../world';
import { BIRTH_DATE, getCommercialRegistration, getNationalId } from './people';

/** A title deed in the simulated land registry. */
export interface Deed {
  number: string;
  ownerType: LicensingRequestOwnerTypes;
  ownerId: string;
  /** Represents several owners or an establishment, with a power of attorney (`poa`). */
  agent?: { id: string; poa: string };
  birthDate: string;
}

/** Creates one sample deed for each kind of owner. */
export function createDeeds(world: World): Deed[] {
  const owner = world.findSampleAccount(500000002);
  const broker = world.findSampleAccount(500000003);
  if (!owner || !broker) return [];
  const agent = { id: getNationalId(owner), poa: '41000001' };
  return [
    {
      number: '310000000001',
      ownerType: 'single_owner',
      ownerId: getNationalId(owner),
      birthDate: BIRTH_DATE,
    },
    {
      number: '310000000002',
      ownerType: 'multiple_owners',
      ownerId: getNationalId(broker),
      agent,
      birthDate: BIRTH_DATE,
    },
    {
      number: '910000000000001',
      ownerType: 'cr',
      ownerId: getCommercialRegistration(broker),
      agent: { id: getNationalId(broker), poa: '41000002' },
      birthDate: BIRTH_DATE,
    },
  ];
}
