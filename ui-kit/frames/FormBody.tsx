import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { FieldLock } from '../base';
import { AboveKeyboard } from './AboveKeyboard';

interface FormBodyProps extends Omit<ScrollViewProps, 'scrollViewRef'> {
  scrollViewRef?: Ref<ScrollView>;
  /** The fields fill the free height and scroll by themselves. */
  fixed?: boolean;
  /** What the fields hold is on its way: they take no change. */
  isSending?: boolean;
  /** Stands under the fields, whatever they scroll to. */
  bar?: ReactNode;
}

/** The part of a screen that is filled in: the keyboard covers neither a field nor the bar. */
export function FormBody({ scrollViewRef, fixed, isSending, bar, children, ...layout }: FormBodyProps) {
  const fields = <FieldLock isLocked={isSending}>{children}</FieldLock>;
  return (
    <AboveKeyboard style={styles.whole}>
      {fixed ? (
        <View style={[styles.whole, layout.contentContainerStyle]}>{fields}</View>
      ) : (
        <ScrollView ref={scrollViewRef} keyboardShouldPersistTaps="handled" style={styles.whole} {...layout}>
          {fields}
        </ScrollView>
      )}
      {bar}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
