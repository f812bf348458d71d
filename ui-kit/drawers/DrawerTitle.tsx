import { StyleSheet, View } from 'react-native';
import { ClickableIcon, IgnoreFieldLock, TarvikText } from '../base';
import { TarvikButton } from '../buttons';
import { kitText } from '../handle';
import { getBackIcon } from '../icons/getBackIcon';
import { colors, getSize, getStorybookRtl, step } from '../theme';

interface DrawerTitleProps {
  title: string;
  /** Without this callback, there is no hide button. */
  onHide?: () => void;
  confirmText?: string;
  confirmLoading?: boolean;
  onConfirm?: () => void;
  confirmTestID?: string;
  forceRtlStorybook?: boolean;
}

export function DrawerTitle({
  title,
  onHide,
  confirmText,
  confirmLoading,
  onConfirm,
  confirmTestID,
  forceRtlStorybook,
}: DrawerTitleProps) {
  return (
    <View style={[styles.row, getStorybookRtl(forceRtlStorybook)]}>
      {onHide && (
        <IgnoreFieldLock>
          <ClickableIcon
            icon={getBackIcon(forceRtlStorybook)}
            color={colors.PRIMARY}
            onPress={onHide}
            accessibilityLabel={kitText('close')}
            testID="BottomDrawer-hide-button"
          />
          <View style={styles.gap} />
        </IgnoreFieldLock>
      )}
      <TarvikText type="subtitle-3" customStyle={styles.title}>
        {title}
      </TarvikText>
      {confirmText ? (
        <TarvikButton
          title={confirmText}
          loading={confirmLoading}
          onPress={onConfirm}
          testID={confirmTestID}
          containerStyle={styles.confirm}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexShrink: 0,
    justifyContent: 'space-between',
    marginTop: -20,
    paddingHorizontal: step(4),
    paddingVertical: step(1),
    minHeight: getSize(360, 60).height,
  },
  gap: { width: step(2) },
  title: { flex: 1 },
  confirm: { paddingHorizontal: step(4) },
});
