import type { LicensingRequestOwnerTypes } from '@/contract/generated/server';
import type { World } from '../world';
import { BIRTH_DATE, idOf, registrationOf } from './people';

/** A deed, as the land registry holds it. */
export interface Deed {
  number: string;
  ownerType: LicensingRequestOwnerTypes;
  ownerId: string;
  /** Who may act for several owners or an establishment. */
  agent?: { id: string; poa: string };
  birthDate: string;
}

/** One for each kind of owner. */
export function createDeeds(world: World): Deed[] {
  const owner = world.findAccount(500000002);
  const broker = world.findAccount(500000003);
  if (!owner || !broker) return [];
  const agent = { id: idOf(owner), poa: '41000001' };
  return [
    { number: '310000000001', ownerType: 'single_owner', ownerId: idOf(owner), birthDate: BIRTH_DATE },
    {
      number: '310000000002',
      ownerType: 'multiple_owners',
      ownerId: idOf(broker),
      agent,
      birthDate: BIRTH_DATE,
    },
    {
      number: '910000000000001',
      ownerType: 'cr',
      ownerId: registrationOf(broker),
      agent: { id: idOf(broker), poa: '41000002' },
      birthDate: BIRTH_DATE,
    },
  ];
}
