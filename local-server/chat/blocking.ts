import { memoizeById, type World } from '../world';
import { getChatProfile } from './parties';

/** Creates a function that returns the ids of the users whom a user has blocked. */
export const createBlockedUsers = () => memoizeById(() => new Set<number>());

const userNotFound = { ar: 'المستخدم غير موجود', en: 'User not found' };
const blocked = { ar: 'لا يمكنك إرسال رسائل إلى هذا المستخدم', en: "You can't send messages to this user" };

/** Returns why one user may not write to another, or undefined if they may. */
export function getMessagingError(world: World, senderId: number, receiverId: number) {
  if (!getChatProfile(world, receiverId) || senderId === receiverId) return userNotFound;
  return world.getOrCreate(createBlockedUsers)(receiverId).has(senderId) ? blocked : undefined;
}
