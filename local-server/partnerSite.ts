import type { World } from './world';

const PASSWORD = '0000000000';
const createFailure = (message: string) => ({ result: { status: 'fail', message } });

/** Simulates copying a listing to the partner's classifieds site. Only offices have an account there. */
export function copyListingToPartner(world: World, { id, mobile, password }: Record<string, unknown>) {
  const owner = world.findByPhone(String(mobile));
  if (password !== PASSWORD) return createFailure('wrong password');
  if (owner?.type !== 1) return createFailure('not registered');
  if (world.listings.get(Number(id))?.user_id !== owner.user_id) return createFailure('no such listing');
  return { result: { status: 'success' } };
}
