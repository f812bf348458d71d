import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { AppState as Foreground, StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { captureException, SentryRoutingInstrumentation } from '@/app/core/crashReporting';
import { navigationRef } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { BankPages } from '@/app/screens/Payments';
import { deleteOldMedia } from '@/app/state';
import { messenger } from '@/platform/messenger';
import { GestureRoot } from '@/platform/root';
import { hideSplash } from '@/platform/splash';
import { DialogProvider, KitRoot, TarvikToastProvider } from '@/ui-kit';
import { BottomTab } from './bottomTab/BottomTab';
import { connectLayers } from './connectLayers';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorHandlingScreen } from './ErrorHandlingScreen';
import { StackNavigator } from './navigation/StackNavigator';
import { Startup } from './startup/Startup';
import { setupCriticalConfig } from './startup/setup';
import { createAppStore } from './store';

const appStore = createAppStore();
connectLayers();
deleteOldMedia().catch(captureException);

export function App() {
  const [isSetUp, setIsSetUp] = useState(false);

  useEffect(() => {
    setupCriticalConfig()
      .catch(captureException)
      .then(() => {
        setIsSetUp(true);
        hideSplash();
      });
    const subscription = Foreground.addEventListener('change', (state) => {
      if (state === 'active') messenger.handlePendingPush();
    });
    return () => subscription.remove();
  }, []);

  // Until then neither a text nor a request would be in the user's language.
  if (!isSetUp) return null;
  return (
    <ErrorBoundary fallback={<ErrorHandlingScreen />}>
      <GestureRoot>
        <QueryClientProvider client={queryClient}>
          {/* The pages are white on a dark phone too. */}
          <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
          <Provider store={appStore}>
            <KitRoot>
              <DialogProvider />
              <NavigationContainer
                ref={navigationRef}
                documentTitle={{ enabled: false }}
                onReady={() => SentryRoutingInstrumentation.registerNavigationContainer(navigationRef)}
              >
                <BankPages>
                  <StackNavigator />
                  <BottomTab />
                </BankPages>
                <Startup />
              </NavigationContainer>
              <TarvikToastProvider />
            </KitRoot>
          </Provider>
        </QueryClientProvider>
      </GestureRoot>
    </ErrorBoundary>
  );
}
