import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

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
    <KeyboardAvoidingView behavior="padding" style={styles.whole}>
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
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
