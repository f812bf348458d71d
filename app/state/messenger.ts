import { fetchUser } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import type { User } from '@/app/domain';
import { messenger } from '@/platform/messenger';

export async function loginToIntercom(user: User) {
  if (!user.android_intercom_hmac) return;
  const identity = {
    userId: String(user.user_id),
    phone: `+966${user.phone}`,
    name: String(user.name),
    languageOverride: appConfig.lang,
    customAttributes: {
      user_type: String(user.type),
      user_iam_verified: String(user.iam_verified),
      user_paying: String(user.fee),
      user_subscription: String(user.paid),
      user_subscribed_since: String(user.sub_from),
    },
  };
  await messenger.setUserHash(user.android_intercom_hmac);
  await messenger.login(identity).catch(noop);
  await messenger.updateUser(identity);
}

export async function loginToIntercomWithToken(token: string) {
  const user = await fetchUser(token, false);
  if (user) await loginToIntercom(user);
}

export const openSupportMessenger = () => messenger.open().catch(noop);

export function intercomLogout() {
  messenger.logout().catch(noop);
}
