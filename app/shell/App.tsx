import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { AppState, StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { captureException, SentryRoutingInstrumentation } from '@/app/core/crashReporting';
import { navigationRef } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { BankConfirmationPages } from '@/app/screens/Payments';
import { deleteLeftoverMedia } from '@/app/state';
import { messenger } from '@/platform/messenger';
import { GestureRoot } from '@/platform/root';
import { hideSplash } from '@/platform/splash';
import { DialogProvider, KitRoot, TarvikToastProvider } from '@/ui-kit';
import { BottomTab } from './bottomTab/BottomTab';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorHandlingScreen } from './ErrorHandlingScreen';
import { StackNavigator } from './navigation/StackNavigator';
import { registerAppCallbacks } from './registerAppCallbacks';
import { Startup } from './startup/Startup';
import { setupCriticalConfig } from './startup/setup';
import { createAppStore } from './store';

const appStore = createAppStore();
registerAppCallbacks();
deleteLeftoverMedia().catch(captureException);

export function App() {
  const [isSetUp, setIsSetUp] = useState(false);

  useEffect(() => {
    setupCriticalConfig()
      .catch(captureException)
      .then(() => {
        setIsSetUp(true);
        hideSplash();
      });
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') messenger.handlePendingPush();
    });
    return () => subscription.remove();
  }, []);

  // Wait for the setup: texts and requests need the user's language.
  if (!isSetUp) return null;
  return (
    <ErrorBoundary fallback={<ErrorHandlingScreen />}>
      <GestureRoot>
        <QueryClientProvider client={queryClient}>
          {/* Dark icons, because screens are white even in dark mode. */}
          <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
          <Provider store={appStore}>
            <KitRoot>
              <DialogProvider />
              <NavigationContainer
                ref={navigationRef}
                documentTitle={{ enabled: false }}
                onReady={() => SentryRoutingInstrumentation.registerNavigationContainer(navigationRef)}
              >
                <BankConfirmationPages>
                  <StackNavigator />
                  <BottomTab />
                </BankConfirmationPages>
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
