import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRTL } from '../theme';
import { activateOrSelectControlByKey, moveTextAreaCaretToEnd, scrollFocusedIntoView } from './keyboard.web';
import { setUpWebPage } from './page.web';

setUpWebPage();

/**
 * Root view of the app in browsers. Sets the text direction, which "start" and "end" in styles refer to, and
 * handles keyboard and focus events.
 */
export function KitRoot({ children }: { children: ReactNode }) {
  useEffect(() => {
    addEventListener('keydown', activateOrSelectControlByKey);
    addEventListener('focusin', scrollFocusedIntoView);
    addEventListener('focusin', moveTextAreaCaretToEnd);
    return () => {
      removeEventListener('keydown', activateOrSelectControlByKey);
      removeEventListener('focusin', scrollFocusedIntoView);
      removeEventListener('focusin', moveTextAreaCaretToEnd);
    };
  }, []);

  const direction: object = { dir: isRTL() ? 'rtl' : 'ltr' };
  return (
    <View {...direction} role="main" style={styles.root}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
