import { StyleSheet, View } from 'react-native';
import { TarvikText } from '../base';
import { colors, step } from '../theme';
import { StackedButton } from './StackedButton';
import { TarvikModal, type TarvikModalProps } from './TarvikModal';

interface VerticalConfirmationDialogProps extends Omit<TarvikModalProps, 'containerStyle' | 'children'> {
  title?: string;
  description?: string;
  positiveText?: string;
  onPositive?: () => void;
  positiveDisabled?: boolean;
  neutralText?: string;
}

export function VerticalConfirmationDialog({
  title,
  description,
  positiveText,
  onPositive,
  positiveDisabled,
  neutralText,
  ...modal
}: VerticalConfirmationDialogProps) {
  return (
    <TarvikModal {...modal} containerStyle={styles.centred}>
      <TarvikText type="subtitle-3">{title}</TarvikText>
      <TarvikText color={colors.GRAY_05} textAlign="center" customStyle={styles.description}>
        {description}
      </TarvikText>
      <View style={styles.buttons}>
        <StackedButton
          text={positiveText}
          color={colors.PRIMARY}
          onPress={onPositive}
          disabled={positiveDisabled}
        />
        <StackedButton text={neutralText} color={colors.GRAY_03} onPress={modal.onDismiss} />
      </View>
    </TarvikModal>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  description: { marginTop: step(2.5) },
  buttons: { marginTop: step(5), paddingTop: 1 },
});
