import { useIsCurrentScreen } from '@/app/core/navigation';
import type { User } from '@/app/domain';
import { addLocalUserAndLogin } from './localUsers';
import { type ReturnSettings, returnAfterLogin } from './returnAfterLogin';

/**
 * Signs in on a guests' page, and leads on who is still there. The login takes that page away: from
 * then on nothing can be bound to it.
 */
export function useSignIn() {
  const isCurrentScreen = useIsCurrentScreen();

  return async (
    { user, token }: { user: User; token: string },
    password: string,
    settings?: ReturnSettings,
  ) => {
    const isShown = isCurrentScreen();
    await addLocalUserAndLogin(user, password, token);
    if (isShown && settings) returnAfterLogin(settings);
  };
}
