import { forThisLogin } from '@/app/core/login';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { login } from '@/app/state';
import { credentials } from '@/platform/credentials';

type Phone = string | number | null;
export type LocalUser = Pick<User, 'name' | 'img'> & { phone: Phone };

const KEY = 'users';

export async function readLocalUsers() {
  const users = await getFromStorage<LocalUser[]>(KEY);
  return Array.isArray(users) ? users : null;
}

// The server writes a number without its leading 0 or country code, a user with them.
const accountOf = (phone: Phone) => String(phone).slice(-9);
const isOf = (phone: Phone) => (user: LocalUser) => accountOf(user.phone) === accountOf(phone);

export const readPassword = (phone: Phone) => credentials.read(accountOf(phone));

// Read at the moment of writing: another screen may have written in between.
async function changeUser(phone: Phone, change: (user: LocalUser) => LocalUser) {
  const users = (await readLocalUsers()) ?? [];
  const user = users.find(isOf(phone));
  if (!user) return;
  const changed = change(user);
  const others = users.filter((other) => other !== user && !isOf(changed.phone)(other));
  await setInStorage(KEY, [...others, changed]);
}

async function remember({ name, phone, img }: User, password: string) {
  const others = ((await readLocalUsers()) ?? []).filter((other) => !isOf(phone)(other));
  await setInStorage(KEY, [...others, { name, phone, img }]);
  await credentials.save(accountOf(phone), password);
}

/** A device that cannot keep the password safe signs nobody in. */
export async function addLocalUserAndLogin(user: User, password: string, token: string) {
  await forThisLogin(remember(user, password));
  appStore.dispatch(login({ token, user }));
  await setInStorage('localUserCache', user);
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
  const users = await readLocalUsers();
  if (users) {
    await setInStorage(
      KEY,
      users.filter((user) => !isOf(phone)(user)),
    );
  }
  await credentials.remove(accountOf(phone));
}
