import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { getExpiredUserId } from '@/app/core/session';
import type { User } from '@/app/domain';
import { addLocalUserAndLogin } from './localUsers';
import { type AfterSignInTarget, navigateAfterSignIn } from './navigateAfterSignIn';

/**
 * Returns a function that signs in and then opens the next screen, unless the user has left the sign-in
 * screen meanwhile. Signing in closes that screen, so its hooks can't be used afterwards.
 */
export function useSignInAndNavigate() {
  const isCurrentScreen = useGetIsCurrentScreen();

  return async (
    { user, token }: { user: User; token: string },
    password: string,
    target?: AfterSignInTarget,
  ) => {
    const isShown = isCurrentScreen();
    const isReturningUser = getExpiredUserId() === user.user_id;
    await addLocalUserAndLogin(user, password, token);
    if (isShown && target) navigateAfterSignIn(target, isReturningUser);
  };
}
