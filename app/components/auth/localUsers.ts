import { dropOnSessionChange } from '@/app/core/session';
import { aNumber, aText, listOf, oneOf, orNull, recordWith } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { keepUser, login } from '@/app/state';
import { credentials } from '@/platform/credentials';

type Phone = string | number | null;
export type LocalUser = Pick<User, 'name' | 'img'> & { phone: Phone };

const aPhone = oneOf<Phone>(aText, aNumber);
const aUser = recordWith<LocalUser>({ name: orNull(aText), img: orNull(aText), phone: aPhone });
export const localUsersKey = storageKey('users', listOf(aUser), []);

export const readLocalUsers = () => getFromStorage(localUsersKey);

// The server writes a number without its leading 0 or country code, a user with them.
export const accountOf = (phone: Phone) => String(phone).slice(-9);
const isOf = (phone: Phone) => (user: LocalUser) => accountOf(user.phone) === accountOf(phone);

export const readPassword = (phone: Phone) => credentials.read(accountOf(phone));

// Read at the moment of writing: another screen may have written in between.
async function changeUser(phone: Phone, change: (user: LocalUser) => LocalUser) {
  const users = await readLocalUsers();
  const user = users.find(isOf(phone));
  if (!user) return;
  const changed = change(user);
  const others = users.filter((other) => other !== user && !isOf(changed.phone)(other));
  await setInStorage(localUsersKey, [...others, changed]);
}

async function remember({ name, phone, img }: User, password: string) {
  const others = (await readLocalUsers()).filter((other) => !isOf(phone)(other));
  await setInStorage(localUsersKey, [...others, { name, phone, img }]);
  await credentials.save(accountOf(phone), password);
}

/** A device that cannot keep the password safe signs nobody in. */
export async function addLocalUserAndLogin(user: User, password: string, token: string) {
  await dropOnSessionChange(remember(user, password));
  appStore.dispatch(login({ token, user }));
  await keepUser(user);
}

export async function updateUserPhone(oldPhone: Phone, newPhone: Phone) {
  if (accountOf(oldPhone) === accountOf(newPhone)) return;
  const password = await readPassword(oldPhone);
  if (password !== null) {
    await credentials.save(accountOf(newPhone), password);
    await credentials.remove(accountOf(oldPhone));
  }
  await changeUser(oldPhone, (user) => ({ ...user, phone: newPhone }));
}

export const setUserNameAfterRegister = (phone: Phone, name: string | null) =>
  changeUser(phone, (user) => ({ ...user, name }));

export async function removeUserAfterDelete(phone: Phone) {
  const others = (await readLocalUsers()).filter((other) => !isOf(phone)(other));
  await setInStorage(localUsersKey, others);
  await credentials.remove(accountOf(phone));
}
