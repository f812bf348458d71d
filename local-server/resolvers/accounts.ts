/*
 * Resolves the account mutations: registration, login, password and phone changes, identity checks
 * and deletion. Most flows have two steps: the first sends a code for a purpose such as `register`
 * or `password`, and the second checks a code for the same purpose before it changes anything.
 * Accounts, codes and sessions live in `context.world`. Failures are thrown as localized errors.
 */
import type { AuthUser, Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../context';
import type { Person } from '../records';
import { parseMobileNumber } from '../world';

const wrongCode = (context: Context) =>
  localizedError(context, 'رمز التحقق غير صحيح', 'Incorrect verification code');
const noAccount = (context: Context) =>
  localizedError(context, 'لا يوجد حساب بهذا الرقم', 'This mobile number has no account');

/**
 * Returns the parsed number, which the callers use for lookups and codes instead of the raw input.
 */
function requirePhone(context: Context, phone: string) {
  const number = parseMobileNumber(phone);
  if (!number) throw localizedError(context, 'رقم الجوال غير صحيح', 'Enter a valid Saudi mobile number');
  return number;
}

/**
 * Rejects a password of only spaces, but returns the others untrimmed.
 */
function requirePassword(context: Context, password: string) {
  if (!password.trim()) throw localizedError(context, 'أدخل كلمة المرور', 'Enter a password');
  return password;
}

export function signIn({ world }: Context, person: Person): AuthUser {
  return { token: world.signIn(person.user_id), user: person };
}

export const accounts: Resolvers = {
  UserMutations: {
    // Creates no account yet. The person is registered in `verify`, after the code has been
    // checked.
    create: (_, { phone }, context) => {
      const { world } = context;
      const number = requirePhone(context, phone);
      if (world.findByPhone(number)) {
        throw localizedError(context, 'هذا الرقم مسجل من قبل', 'This mobile number is already registered');
      }
      world.sendCode(number, 'register');
      return { user_id: world.getNextUserId() };
    },
    // Passes `false` to `checkCode`, unlike the other mutations. `verify` checks the same code
    // again afterwards, so this step must leave it usable.
    checkVcode: (_, { phone, vcode }, context) => {
      const number = requirePhone(context, phone);
      if (!context.world.checkCode(number, 'register', vcode, false)) throw wrongCode(context);
      return true;
    },
    verify: (_, { phone, vcode, pw }, context) => {
      const { world } = context;
      const number = requirePhone(context, phone);
      // Checked before the code, so a blank password fails before `checkCode` runs.
      requirePassword(context, pw);
      if (!world.checkCode(number, 'register', vcode)) throw wrongCode(context);
      const person = world.register(number);
      world.setPassword(number, pw);
      return signIn(context, person);
    },
    login: (_, { phone, pw }, context) => {
      const { world } = context;
      const person = world.findByPhone(phone);
      // An unknown number and a wrong password give the same error, so the answer doesn't tell
      // which of them was wrong.
      if (!person || !world.hasPassword(person.phone, pw)) {
        throw localizedError(
          context,
          'رقم الجوال أو كلمة المرور غير صحيحة',
          'Incorrect mobile number or password',
        );
      }
      return signIn(context, person);
    },
    // Reads the user before signing out, because the result needs the id.
    logout: (_, __, context) => {
      const { user_id } = requireUser(context);
      if (context.token) context.world.signOut(context.token);
      return { user_id };
    },
    // Identifies the account by phone number and current password, not by the session.
    changePassword: (_, { phone, pw, npw }, context) => {
      const { world } = context;
      const person = world.findByPhone(phone);
      requirePassword(context, npw);
      if (!person || !world.hasPassword(person.phone, pw)) {
        throw localizedError(context, 'كلمة المرور الحالية غير صحيحة', 'Incorrect current password');
      }
      world.setPassword(person.phone, npw);
      // Must come before `signIn`, so that old sessions end and the new token stays valid.
      // `updateForgetPassword` keeps the same order.
      world.signOutEverywhere(person.user_id);
      return signIn(context, person);
    },
    forgetPassword: (_, { phone }, context) => {
      const person = context.world.findByPhone(requirePhone(context, phone));
      if (!person) throw noAccount(context);
      context.world.sendCode(person.phone, 'password');
      return { user_id: person.user_id };
    },
    // Second step of `forgetPassword`. The code takes the place of the current password, and the
    // checks run in the order password, account, code.
    updateForgetPassword: (_, { phone, vcode, pw }, context) => {
      const { world } = context;
      const person = world.findByPhone(phone);
      requirePassword(context, pw);
      if (!person) throw noAccount(context);
      if (!world.checkCode(person.phone, 'password', vcode)) throw wrongCode(context);
      world.setPassword(person.phone, pw);
      world.signOutEverywhere(person.user_id);
      return signIn(context, person);
    },
    requestAccountDeletion: (_, __, context) => {
      context.world.sendCode(requireUser(context).phone, 'deletion');
      return true;
    },
    // Second step of `requestAccountDeletion`. Both steps need a signed-in user, and the code
    // belongs to that user's own number.
    confirmAccountDeletion: (_, { vcode }, context) => {
      const user = requireUser(context);
      if (!context.world.checkCode(user.phone, 'deletion', vcode)) throw wrongCode(context);
      context.world.removePerson(user);
      return true;
    },
    changePhone: (_, { nphone }, context) => {
      const user = requireUser(context);
      const number = requirePhone(context, nphone);
      if (context.world.findByPhone(number)) {
        throw localizedError(context, 'هذا الرقم مسجل من قبل', 'This mobile number is already registered');
      }
      // The code is filed under the current number and carries the new one as its target. The user
      // returned here still has the old number.
      context.world.sendCode(user.phone, 'phone', number);
      return user;
    },
    // `phone` is the current number, under which the code was filed. The new number comes from
    // `code.sentTo`, not from the request, so it is the one that `changePhone` checked for
    // duplicates.
    updateChangePhone: (_, { phone, vcode }, context) => {
      const { world } = context;
      const person = world.findByPhone(phone);
      if (!person) throw noAccount(context);
      const code = world.checkCode(person.phone, 'phone', vcode);
      if (!code) throw wrongCode(context);
      world.changePhone(person, code.sentTo);
      return signIn(context, person);
    },
    verifyIdentity: (_, __, context) => {
      context.world.sendCode(requireUser(context).phone, 'identity');
      return true;
    },
    verifyIdentityOtp: (_, { otp }, context) => {
      const user = requireUser(context);
      if (!context.world.checkCode(user.phone, 'identity', otp)) throw wrongCode(context);
      // `getAddingListingConfig` reads this flag: until it is set, the user gets the identity
      // popup instead of permission to add a listing.
      user.iam_verified = 1;
      return true;
    },
  },
};
