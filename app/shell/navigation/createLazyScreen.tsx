import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { captureException } from '@/app/core/crashReporting';
import { strings } from '@/app/texts';
import { onConnectionChange } from '@/platform/network';
import { restartApp } from '@/platform/restart';
import { colors, ignoreDoubleTapAfterScreenChange, Spinner, TarvikButton, TarvikText } from '@/ui-kit';
import { isScriptMissingAfterWebRelease } from './isScriptMissingAfterWebRelease';

interface LazyRoute {
  load: () => Promise<ComponentType>;
  requiresSignIn?: true;
}

const loadForMembers = async (load: LazyRoute['load']) => {
  const [Screen, { RequireSignIn }] = await Promise.all([load(), import('@/app/components/auth')]);
  return () => (
    <RequireSignIn staysOnScreen>
      <Screen />
    </RequireSignIn>
  );
};

/**
 * Creates a screen component that loads its module when the screen is first opened. `React.lazy` would delay
 * the first render by 300 ms.
 */
export function createLazyScreen({ load, requiresSignIn }: LazyRoute): ComponentType {
  let Loaded: ComponentType | undefined;

  return function LazyScreen() {
    const [Screen, setScreen] = useState(() => Loaded);
    const [failed, setFailed] = useState(false);
    const [isOutdated, setIsOutdated] = useState(false);

    const open = useCallback(() => {
      setFailed(false);
      (requiresSignIn ? loadForMembers(load) : load()).then(
        (screen) => {
          Loaded = screen;
          setScreen(() => Loaded);
        },
        async (error) => {
          captureException(error);
          setIsOutdated(await isScriptMissingAfterWebRelease(error));
          setFailed(true);
        },
      );
    }, []);

    useEffect(() => {
      if (!Loaded) open();
    }, [open]);

    useEffect(() => {
      if (!failed) return undefined;
      return onConnectionChange((isConnected) => {
        if (isConnected) open();
      });
    }, [failed, open]);

    useEffect(() => {
      if (Screen) ignoreDoubleTapAfterScreenChange();
    }, [Screen]);

    if (Screen) return <Screen />;
    if (!failed) {
      return (
        <View style={styles.waiting}>
          <Spinner />
        </View>
      );
    }
    return (
      <AppLayout>
        <View style={styles.waiting}>
          <TarvikText textAlign="center">{strings(isOutdated ? 'new_release' : 'network_error')}</TarvikText>
          <TarvikButton title={strings('retry')} onPress={isOutdated ? restartApp : open} />
        </View>
      </AppLayout>
    );
  };
}

const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    gap: 16,
    padding: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
});
