import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { captureException } from '@/app/core/crashReporting';
import { strings } from '@/app/texts';
import { onConnectionChange } from '@/platform/network';
import { restartApp } from '@/platform/restart';
import { colors, markScreenChanged, Spinner, TarvikButton, TarvikText } from '@/ui-kit';
import { isGone } from './isGone';

interface LazyRoute {
  load: () => Promise<ComponentType>;
  forMembers?: true;
}

const loadForMembers = async (load: LazyRoute['load']) => {
  const [Screen, { ForMembers }] = await Promise.all([load(), import('@/app/components/auth')]);
  return () => (
    <ForMembers staysHere>
      <Screen />
    </ForMembers>
  );
};

/**
 * A screen's module is loaded when the route is first opened. React.lazy would hold back its
 * first showing by 300 ms.
 */
export function lazyScreen({ load, forMembers }: LazyRoute): ComponentType {
  let Loaded: ComponentType | undefined;

  return function LazyScreen() {
    const [Screen, setScreen] = useState(() => Loaded);
    const [failed, setFailed] = useState(false);
    const [isOutdated, setIsOutdated] = useState(false);

    const open = useCallback(() => {
      setFailed(false);
      (forMembers ? loadForMembers(load) : load()).then(
        (screen) => {
          Loaded = screen;
          setScreen(() => Loaded);
        },
        async (error) => {
          captureException(error);
          setIsOutdated(await isGone(error));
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
      if (Screen) markScreenChanged();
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
