import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, transparentColor } from '../theme';
import { childFocusRingWithSameCorners } from './focusRing';
import { RipplePressable, type RipplePressableProps } from './RipplePressable';

export interface BaseTarvikPressableProps extends Omit<RipplePressableProps, 'rippleColor'> {
  ref?: Ref<View>;
  rippleColor?: string;
  /**
   * Style of the outer view: corners, border, background, and margins. The view's rounded corners also clip
   * the ripple.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Pressable with a ripple that follows its corners. `containerStyle` sets the shape, `style` the padding
 * inside.
 */
export function BaseTarvikPressable({
  rippleColor = transparentColor(colors.BLACK, 0.1),
  containerStyle,
  ...props
}: BaseTarvikPressableProps) {
  return (
    // Needs the same `hitSlop` as the pressable inside. Otherwise this view, which clips its content, would
    // also cut off the larger touch area of the pressable.
    <View {...childFocusRingWithSameCorners} hitSlop={props.hitSlop} style={[styles.clip, containerStyle]}>
      <RipplePressable rippleColor={rippleColor} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });
