import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { navigationRef, type RouteName, type RouteParams } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { connectLayers } from '@/app/shell/connectLayers';
import { createAppStore } from '@/app/shell/store';
import { fetchAuthState } from '@/app/state';
import { DialogProvider, KitRoot, TarvikToastProvider } from '@/ui-kit';
import { preparePhone } from './phone';
import type { Account } from './server';

const Stack = createNativeStackNavigator<ParamListBase>();

interface Place<Name extends RouteName> {
  as?: Account;
  /** The route that the element stands on, and its params. */
  route?: Name;
  params?: RouteParams[Name];
}

/**
 * Draws a part of the client amid all that it relies on. Other routes do not open: the answer
 * tells which were asked for.
 */
export async function draw<Name extends RouteName>(element: ReactElement, place: Place<Name> = {}) {
  const { as, route = 'MapScreen', params } = place;
  await preparePhone(as);
  queryClient.clear();
  const store = createAppStore();
  connectLayers();
  await fetchAuthState();

  const opened: { name: RouteName; params?: object }[] = [];
  render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <KitRoot>
          <NavigationContainer
            ref={navigationRef}
            onUnhandledAction={({ payload }) => {
              // There is nothing to go back to.
              if (!payload) return;
              const { name, params: given } = payload as (typeof opened)[number];
              opened.push(given ? { name, params: given } : { name });
            }}
          >
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name={route} initialParams={params}>
                {() => element}
              </Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
          <TarvikToastProvider />
          <DialogProvider />
        </KitRoot>
      </Provider>
    </QueryClientProvider>,
  );
  return { opened };
}
