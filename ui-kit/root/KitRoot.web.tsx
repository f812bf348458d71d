import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRTL } from '../theme';
import { answerKey, showWhole, writeOn } from './keyboard.web';
import { installStyles } from './page.web';

installStyles();

function watchDirection(redraw: () => void) {
  const observer = new MutationObserver(redraw);
  observer.observe(document.documentElement, { attributeFilter: ['dir'] });
  return () => observer.disconnect();
}

/** Stands around the whole app: "start" and "end" follow the direction it gives. */
export function KitRoot({ children }: { children: ReactNode }) {
  useEffect(() => {
    addEventListener('keydown', answerKey);
    addEventListener('focusin', showWhole);
    addEventListener('focusin', writeOn);
    return () => {
      removeEventListener('keydown', answerKey);
      removeEventListener('focusin', showWhole);
      removeEventListener('focusin', writeOn);
    };
  }, []);

  const direction = { dir: useSyncExternalStore(watchDirection, () => isRTL()) ? 'rtl' : 'ltr' };
  return (
    <View {...direction} role="main" style={styles.root}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
