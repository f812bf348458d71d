import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconTranslatorComponent, TarvikText } from '../base';
import { getStorybookRtl, radius, step } from '../theme';
import { type ToastKind, toastStyles } from './toastStyles';

interface TarvikToastProps {
  type: ToastKind;
  title?: string;
  visible?: boolean;
  onPress?: () => void;
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  forceRtlStorybook?: boolean;
}

export function TarvikToast({
  type,
  title,
  visible = true,
  onPress,
  numberOfLines,
  containerStyle,
  forceRtlStorybook,
}: TarvikToastProps) {
  if (!visible) return null;
  const { background, foreground, icon } = toastStyles[type];
  const box = {
    testID: `TarvikToast-${type}`,
    accessibilityLabel: title,
    style: [
      styles.row,
      getStorybookRtl(forceRtlStorybook),
      { backgroundColor: background, borderColor: foreground },
      containerStyle,
    ],
  };
  const content = (
    <>
      <IconTranslatorComponent icon={icon} size={16} color={foreground} />
      <TarvikText
        type="body-3"
        fontWeight="light"
        color={foreground}
        customStyle={styles.title}
        numberOfLines={numberOfLines}
        adjustsFontSizeToFit={false}
      >
        {title}
      </TarvikText>
    </>
  );
  if (onPress) {
    return (
      <Pressable {...box} accessibilityRole="button" onPress={onPress}>
        {content}
      </Pressable>
    );
  }
  return (
    <View {...box} accessibilityRole="alert" accessibilityLiveRegion="polite">
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', borderRadius: radius.sm, borderWidth: 1, padding: step(2) },
  title: { flexShrink: 1, marginHorizontal: step(2) },
});
