import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { inTime } from '@/app/core/inTime';
import { strings } from '@/app/texts';
import { onConnectionChange } from '@/platform/network';
import { restartApp } from '@/platform/restart';
import { colors, Spinner, TarvikButton, TarvikText, turnPage } from '@/ui-kit';

interface LazyRoute {
  load: () => Promise<ComponentType>;
  forMembers?: true;
}

const loadForMembers = async (load: LazyRoute['load']) => {
  const [screen, { signInFirst }] = await Promise.all([load(), import('@/app/components/auth')]);
  return signInFirst(screen);
};

/**
 * In a browser the files of this client go when a newer one takes its place. The host then answers with
 * "not found" or with the client's first page, and with nothing at all when the line is broken.
 */
async function isGone({ message, request }: { message?: string; request?: string }) {
  // The browser has taken that page for the file, which lacks the screen.
  if (!request) return Boolean(message?.startsWith('Requiring unknown module'));
  const answer = await inTime(fetch(request, { method: 'HEAD' }), 5000).catch(() => undefined);
  return Boolean(
    answer && answer.status < 500 && !answer.headers.get('content-type')?.includes('javascript'),
  );
}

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
      if (Screen) turnPage();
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
          <TarvikText textAlign="center">{strings('network_error')}</TarvikText>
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
