import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { navigationRef, type RouteName, type RouteParams } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { registerAppCallbacks } from '@/app/shell/registerAppCallbacks';
import { createAppStore } from '@/app/shell/store';
import { fetchAuthState } from '@/app/state';
import { DialogProvider, KitRoot, TarvikToastProvider } from '@/ui-kit';
import { storeTestSession } from './phone';
import type { Account } from './server';

const Stack = createNativeStackNavigator<ParamListBase>();

interface RenderOptions<Name extends RouteName> {
  as?: Account;
  /** Name of the route on which the element is rendered. Default: "MapScreen". */
  route?: Name;
  params?: RouteParams[Name];
}

/**
 * Renders an element with everything it needs: store, queries, navigation, and dialogs. Navigation to other
 * routes is only recorded in `opened`.
 */
export async function renderWithProviders<CurrentRoute extends RouteName>(
  element: ReactElement,
  options: RenderOptions<CurrentRoute> = {},
) {
  const { as, route = 'MapScreen', params } = options;
  await storeTestSession(as);
  queryClient.clear();
  const store = createAppStore();
  registerAppCallbacks();
  await fetchAuthState();

  const opened: { name: RouteName; params?: object }[] = [];
  render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <KitRoot>
          <NavigationContainer
            ref={navigationRef}
            onUnhandledAction={({ payload }) => {
              // Ignore actions without a payload, such as going back. The test has only one screen, so there
              // is nothing to go back to.
              if (!payload) return;
              const { name, params: routeParams } = payload as (typeof opened)[number];
              opened.push(routeParams ? { name, params: routeParams } : { name });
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
