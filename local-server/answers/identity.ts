/*
 * Answers what a user's verified identity is and whether an ID number can still be verified. The
 * number is checked for its form first, and then against the person its last digits point to.
 */
import type { Resolvers } from '@/contract/generated/server';
import { requireUser } from '../context';
import { openIdentityPage } from '../identityPage';
import { personName } from '../market/names';
import { BIRTH_DATE, idOf } from '../market/people';
import { createRandom } from '../random';
import type { World } from '../world';

// An ID ends with the number of the user whose it is.
function findVerified(world: World, id: string) {
  // An ID ending in 000123 leads to user 123. The full ID is compared next, because other numbers
  // can have the same ending.
  const person = world.people.get(Number(id.slice(-6)));
  return person?.iam_verified && idOf(person) === id ? person : undefined;
}

export const identity: Resolvers = {
  UserQueries: {
    getIAMUrl: (_, __, context) => openIdentityPage(context),
    getIAMStatus: (_, __, context) => {
      const user = requireUser(context);
      // An unverified user gets an empty object, not an error.
      if (!user.iam_verified) return {};
      return {
        full_name: user.type ? personName(createRandom(user.user_id)) : user.name,
        id: idOf(user),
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
      // Free means that nobody has verified the number, or that this user has. `includes` compares
      // objects by identity, so `requireUser` has to return the same object that `world.people`
      // holds.
      const isFree = [undefined, user].includes(findVerified(context.world, iam_id));
      if (isFree) return { continue: true };
      return {
        continue: false,
        message_ar: 'رقم الهوية موثق في حساب آخر',
        message_en: 'This ID number has been verified in another account',
      };
    },
  },
};
