import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteName, RouteParams } from '@/app/core/navigation';
import { lazyScreen } from './lazyScreen';
import { screens } from './screens';

const Stack = createNativeStackNavigator<RouteParams>();

const entries = Object.entries(screens).map(([name, route]) => ({
  name: name as RouteName,
  ...('get' in route ? { getComponent: route.get } : { component: lazyScreen(route) }),
  options: { animation: route.animation ?? ('default' as const) },
}));

export function StackNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="SplashScreen"
      screenOptions={{ headerShown: false, gestureEnabled: false }}
    >
      {entries.map((entry) => (
        <Stack.Screen key={entry.name} {...entry} />
      ))}
    </Stack.Navigator>
  );
}
