import {
  createListParser,
  createNullableParser,
  createObjectParser,
  createUnionParser,
  parseNumber,
  parseString,
} from '@/app/core/parsers';
import { neverSettleAfterSessionChange } from '@/app/core/session';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';
import type { User } from '@/app/domain';
import { loginAndFetchUser } from '@/app/state';
import { credentials } from '@/platform/credentials';

type Phone = string | number | null;
export type LocalUser = Pick<User, 'name' | 'img'> & { phone: Phone };

const aPhone = createUnionParser<Phone>(parseString, parseNumber);
const aUser = createObjectParser<LocalUser>({
  name: createNullableParser(parseString),
  img: createNullableParser(parseString),
  phone: aPhone,
});
export const savedUsersKey = defineStorageKey('users', createListParser(aUser), []);

export const readSavedUsers = () => getFromStorage(savedUsersKey);

// Returns the last nine digits of a phone number. Users may enter the country code or a leading 0, but the
// server omits both.
export const stripPhonePrefix = (phone: Phone) => String(phone).slice(-9);
const hasPhone = (phone: Phone) => (user: LocalUser) =>
  stripPhonePrefix(user.phone) === stripPhonePrefix(phone);

export const readSavedPassword = (phone: Phone) => credentials.read(stripPhonePrefix(phone));

// Changes one saved user. Reads the list again before writing, because another screen may have changed it.
async function changeSavedUser(phone: Phone, change: (user: LocalUser) => LocalUser) {
  const users = await readSavedUsers();
  const user = users.find(hasPhone(phone));
  if (!user) return;
  const changedUser = change(user);
  const others = users.filter((other) => other !== user && !hasPhone(changedUser.phone)(other));
  await setInStorage(savedUsersKey, [...others, changedUser]);
}

async function saveUserAndPassword({ name, phone, img }: User, password: string) {
  const others = (await readSavedUsers()).filter((other) => !hasPhone(phone)(other));
  await setInStorage(savedUsersKey, [...others, { name, phone, img }]);
  await credentials.save(stripPhonePrefix(phone), password);
}

/**
 * Stores the user and the password on the device, then signs in. If the password can't be stored securely,
 * sign-in fails.
 */
export async function addLocalUserAndLogin(user: User, password: string, token: string) {
  await neverSettleAfterSessionChange(saveUserAndPassword(user, password));
  loginAndFetchUser({ token, user });
}

export async function updateUserPhone(oldPhone: Phone, newPhone: Phone) {
  if (stripPhonePrefix(oldPhone) === stripPhonePrefix(newPhone)) return;
  const password = await readSavedPassword(oldPhone);
  if (password !== null) {
    await credentials.save(stripPhonePrefix(newPhone), password);
    await credentials.remove(stripPhonePrefix(oldPhone));
  }
  await changeSavedUser(oldPhone, (user) => ({ ...user, phone: newPhone }));
}

export const setUserNameAfterRegister = (phone: Phone, name: string | null) =>
  changeSavedUser(phone, (user) => ({ ...user, name }));

export async function removeUserAfterDelete(phone: Phone) {
  const others = (await readSavedUsers()).filter((other) => !hasPhone(phone)(other));
  await setInStorage(savedUsersKey, others);
  await credentials.remove(stripPhonePrefix(phone));
}
