import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { useUser } from '@/app/state';

/**
 * For guests only. Those of these screens that stay in the stack after a sign-in leave one by
 * one, each when it comes to the front again.
 */
export function redirectIfAuth<Props extends object>(Component: ComponentType<Props>) {
  return function GuestScreen(props: Props) {
    const { user } = useUser();
    const navigation = useAppNavigation();
    useIsFocused();

    // After every drawing, and by the stack as it is now: the form that signed the
    // user in may have opened its target already, which must not be taken away.
    useEffect(() => {
      if (!user || !navigation.isFocused()) return;
      if (navigation.canGoBack()) navigation.goBack();
      else navigation.navigate('MapScreen');
    });

    return user ? null : <Component {...props} />;
  };
}
