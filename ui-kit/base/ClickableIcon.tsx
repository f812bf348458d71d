import { StyleSheet, View } from 'react-native';
import { colors, transparentColor } from '../theme';
import { type IconProps, IconTranslatorComponent } from './IconTranslatorComponent';
import { RipplePressable } from './RipplePressable';

interface ClickableIconProps extends Omit<IconProps, 'opacity'> {
  onPress?: () => void;
  /** Name of the button for screen readers. */
  accessibilityLabel?: string;
  testID?: string;
}

export function ClickableIcon({
  size = 24,
  onPress,
  accessibilityLabel,
  testID,
  ...icon
}: ClickableIconProps) {
  return (
    <RipplePressable
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      hitSlop={10}
      rippleColor={transparentColor(colors.BLACK, 0.1)}
      style={styles.circle}
    >
      <View style={[styles.box, { width: size, height: size }]}>
        <IconTranslatorComponent {...icon} size={0.85 * size} />
      </View>
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  circle: { borderRadius: 200, overflow: 'hidden' },
  box: { alignItems: 'center', justifyContent: 'center' },
});
