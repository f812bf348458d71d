/*
 * Serves the identity verification of users: the page address, the verified details, and a check
 * before verification begins. The check keeps one national ID from being verified in two accounts
 * by looking up who already holds it.
 */
import type { Resolvers } from '@/contract/generated/server';
import { requireUser } from '../context';
import { createIdentityPageUrl } from '../identityPage';
import { createPersonName } from '../market/names';
import { BIRTH_DATE, getNationalId } from '../market/people';
import { createRandom } from '../random';
import type { World } from '../world';

// Finds the verified user with this national ID. The last six digits are the user id.
function findVerifiedUser(world: World, id: string) {
  const person = world.people.get(Number(id.slice(-6)));
  // The whole ID must match, because different IDs can end in the same six digits.
  return person?.iam_verified && getNationalId(person) === id ? person : undefined;
}

export const identity: Resolvers = {
  UserQueries: {
    getIAMUrl: (_, __, context) => createIdentityPageUrl(context),
    getIAMStatus: (_, __, context) => {
      const user = requireUser(context);
      if (!user.iam_verified) return {};
      // Users with a truthy `type` get a generated personal name, seeded with their id. Others
      // keep their account name.
      return {
        full_name: user.type ? createPersonName(createRandom(user.user_id)) : user.name,
        id: getNationalId(user),
        date_of_birth: BIRTH_DATE,
        date_of_birth_hijri: '1408-07-25',
      };
    },
    checkIAMIdStatusBeforeVerification: (_, { iam_id }, context) => {
      const user = requireUser(context);
      if (!/^[12]\d{9}$/.test(iam_id)) {
        return {
          continue: false,
          message_ar: 'رقم الهوية مكون من 10 أرقام ويبدأ بـ 1 أو 2',
          message_en: 'An ID number has 10 digits and begins with 1 or 2',
        };
      }
      // The ID is free if nobody has verified it or if its holder is this user. `includes`
      // compares objects by reference, so `requireUser` must return the same object that
      // `world.people` holds.
      const isAvailable = [undefined, user].includes(findVerifiedUser(context.world, iam_id));
      if (isAvailable) return { continue: true };
      return {
        continue: false,
        message_ar: 'رقم الهوية موثق في حساب آخر',
        message_en: 'This ID number has been verified in another account',
      };
    },
  },
};
