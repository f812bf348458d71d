import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import type { RouteName, RouteParams } from '@/app/core/navigation';
import { DialogProvider, PageFrame } from '@/ui-kit';
import { GlobalModals } from '../modals/GlobalModals';
import { lazyScreen } from './lazyScreen';
import { NotFoundScreen } from './NotFoundScreen';
import { screens } from './screens';

const Stack = createNativeStackNavigator<RouteParams>();

const entries = Object.entries(screens).map(([name, route]) => ({
  name: name as RouteName,
  ...(route.opensAnew && { getId: ({ params = {} }: { params?: object }) => String(route.about(params)) }),
  ...('get' in route ? { getComponent: route.get } : { component: lazyScreen(route) }),
  options: { animation: route.animation ?? ('default' as const) },
}));

interface LayoutProps {
  route: { name: RouteName; params?: object };
  children: ReactElement;
}

function hasSubject({ name, params = {} }: LayoutProps['route']) {
  const { about } = screens[name] as { about?: (given: object) => unknown };
  return !about || Boolean(about(params));
}

// The splash soon gives way to the map: what is asked over it is asked for the app.
const layout = ({ route, children }: LayoutProps) =>
  route.name === 'SplashScreen' ? (
    children
  ) : (
    <PageFrame>
      {hasSubject(route) ? children : <NotFoundScreen />}
      <GlobalModals />
      <DialogProvider />
    </PageFrame>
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
