import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

interface FormBodyProps extends Omit<ScrollViewProps, 'scrollViewRef'> {
  scrollViewRef?: Ref<ScrollView>;
  /** The fields fill the free height and scroll by themselves. */
  fixed?: boolean;
  /** Stands under the fields, whatever they scroll to. */
  bar?: ReactNode;
}

/** The part of a screen that is filled in: the keyboard covers neither a field nor the bar. */
export function FormBody({ scrollViewRef, fixed, bar, ...fields }: FormBodyProps) {
  return (
    <AboveKeyboard style={styles.whole}>
      {fixed ? (
        <View style={[styles.whole, fields.contentContainerStyle]}>{fields.children}</View>
      ) : (
        <ScrollView
          ref={scrollViewRef}
          keyboardShouldPersistTaps="handled"
          style={styles.whole}
          {...fields}
        />
      )}
      {bar}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
