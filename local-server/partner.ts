import type { World } from './world';

const PASSWORD = '0000000000';
const fail = (message: string) => ({ result: { status: 'fail', message } });

/** The partner's classifieds site copies the listings of offices; other people have no account there. */
export function copyToPartner(world: World, { id, mobile, password }: Record<string, unknown>) {
  const owner = world.findByPhone(String(mobile));
  if (password !== PASSWORD) return fail('wrong password');
  if (owner?.type !== 1) return fail('not registered');
  if (world.listings.get(Number(id))?.user_id !== owner.user_id) return fail('no such listing');
  return { result: { status: 'success' } };
}
