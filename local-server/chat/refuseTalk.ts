import { lazily, type World } from '../world';
import { findParty } from './parties';

/** For each user those whom they have blocked. */
export const createBlocked = () => lazily(() => new Set<number>());

const nobody = { ar: 'المستخدم غير موجود', en: 'User not found' };
const blocked = { ar: 'لا يمكنك إرسال رسائل إلى هذا المستخدم', en: "You can't send messages to this user" };

/** Why one user may not write to another, if so. */
export function refuseTalk(world: World, from: number, to: number) {
  if (!findParty(world, to) || from === to) return nobody;
  return world.keep(createBlocked)(to).has(from) ? blocked : undefined;
}
