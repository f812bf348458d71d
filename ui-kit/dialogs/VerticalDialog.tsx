import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikText } from '../base';
import { colors, step } from '../theme';
import { TarvikModal, type TarvikModalProps } from './TarvikModal';

export interface VerticalDialogProps extends Omit<TarvikModalProps, 'containerStyle'> {
  title?: string;
  description?: string;
  /** The buttons, one below the other. */
  children?: ReactNode;
}

export function VerticalDialog({ title, description, children, ...modal }: VerticalDialogProps) {
  return (
    <TarvikModal accessibilityLabel={title || description} {...modal} containerStyle={styles.centered}>
      <TarvikText type="subtitle-3">{title}</TarvikText>
      <TarvikText color={colors.GRAY_05} textAlign="center" customStyle={styles.description}>
        {description}
      </TarvikText>
      <View style={styles.buttons}>{children}</View>
    </TarvikModal>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center', paddingBottom: 0 },
  description: { marginTop: step(2.5) },
  buttons: { marginTop: step(5) },
});
