import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { FieldLock } from '../base';
import { KeyboardAvoidingArea } from './KeyboardAvoidingArea';

interface FormBodyProps extends Omit<ScrollViewProps, 'scrollViewRef'> {
  scrollViewRef?: Ref<ScrollView>;
  /** If true, the children fill the free height and scroll by themselves. */
  fixed?: boolean;
  /** Locks the fields while the form is being submitted. */
  isSending?: boolean;
  /** Fixed bar below the scrolling fields. */
  footer?: ReactNode;
}

/** Scrolling area with the fields of a form, and a fixed bar below. Keeps both above the keyboard. */
export function FormBody({
  scrollViewRef,
  fixed,
  isSending,
  footer,
  children,
  ...scrollViewProps
}: FormBodyProps) {
  const fields = <FieldLock isLocked={isSending}>{children}</FieldLock>;
  return (
    <KeyboardAvoidingArea style={styles.fill}>
      {fixed ? (
        <View style={[styles.fill, scrollViewProps.contentContainerStyle]}>{fields}</View>
      ) : (
        <ScrollView
          ref={scrollViewRef}
          keyboardShouldPersistTaps="handled"
          style={styles.fill}
          {...scrollViewProps}
        >
          {fields}
        </ScrollView>
      )}
      {footer}
    </KeyboardAvoidingArea>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
