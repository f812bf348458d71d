import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import type { RouteName, RouteParams } from '@/app/core/navigation';
import { DialogProvider, ScreenFocusManager } from '@/ui-kit';
import { GlobalModals } from '../modals/GlobalModals';
import { createLazyScreen } from './createLazyScreen';
import { NotFoundScreen } from './NotFoundScreen';
import { screens } from './screens';

const Stack = createNativeStackNavigator<RouteParams>();

const entries = Object.entries(screens).map(([name, route]) => ({
  name: name as RouteName,
  ...(route.opensScreenPerId && {
    getId: ({ params = {} }: { params?: object }) => String(route.about(params)),
  }),
  ...('get' in route ? { getComponent: route.get } : { component: createLazyScreen(route) }),
  options: { animation: route.animation ?? ('default' as const) },
}));

interface LayoutProps {
  route: { name: RouteName; params?: object };
  children: ReactElement;
}

function hasRequiredParams({ name, params = {} }: LayoutProps['route']) {
  const { about } = screens[name] as { about?: (params: object) => unknown };
  return !about || Boolean(about(params));
}

// The splash screen has no `DialogProvider`, because a dialog would close when the map replaces the splash
// screen. `App` shows dialogs that open during startup.
const layout = ({ route, children }: LayoutProps) =>
  route.name === 'SplashScreen' ? (
    children
  ) : (
    <ScreenFocusManager>
      {hasRequiredParams(route) ? children : <NotFoundScreen />}
      <GlobalModals />
      <DialogProvider />
    </ScreenFocusManager>
  );

export function StackNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="SplashScreen"
      screenLayout={layout}
      screenOptions={{ headerShown: false, gestureEnabled: false }}
    >
      {entries.map((entry) => (
        <Stack.Screen key={entry.name} {...entry} />
      ))}
    </Stack.Navigator>
  );
}
