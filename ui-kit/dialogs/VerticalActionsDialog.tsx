import { StyleSheet, View } from 'react-native';
import { TarvikText } from '../base';
import { colors, step } from '../theme';
import { StackedButton } from './StackedButton';
import { TarvikModal, type TarvikModalProps } from './TarvikModal';

interface VerticalActionsDialogProps extends Omit<TarvikModalProps, 'containerStyle' | 'children'> {
  title?: string;
  description?: string;
  /** No two may have the same label. */
  actions: { label: string; action: () => void }[];
  lastIsNeutral?: boolean;
}

export function VerticalActionsDialog({
  title,
  description,
  actions,
  lastIsNeutral,
  ...modal
}: VerticalActionsDialogProps) {
  return (
    <TarvikModal {...modal} containerStyle={styles.centred}>
      <TarvikText type="subtitle-3">{title}</TarvikText>
      <TarvikText color={colors.GRAY_05} textAlign="center" customStyle={styles.description}>
        {description}
      </TarvikText>
      <View>
        {actions.map(({ label, action }, index) => (
          <StackedButton
            key={label}
            text={label}
            fitOnOneLine
            color={lastIsNeutral && index === actions.length - 1 ? colors.GRAY_03 : colors.PRIMARY}
            onPress={() => {
              modal.onDismiss?.();
              action();
            }}
          />
        ))}
      </View>
    </TarvikModal>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  description: { marginBottom: step(5), marginTop: step(2.5) },
});
