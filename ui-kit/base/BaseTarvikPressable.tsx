import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, transparentColor } from '../theme';
import { focusInShape } from './focus';
import { RipplePressable, type RipplePressableProps } from './RipplePressable';

export interface BaseTarvikPressableProps extends Omit<RipplePressableProps, 'rippleColor'> {
  ref?: Ref<View>;
  rippleColor?: string;
  /** The shape: corners, border, background and margins. It bounds the ripple. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** `containerStyle` gives the shape, `style` the padding inside it. */
export function BaseTarvikPressable({
  rippleColor = transparentColor(colors.BLACK, 0.1),
  containerStyle,
  ...props
}: BaseTarvikPressableProps) {
  return (
    // Nothing beyond a clipping view can be touched, unless its own touch area reaches there.
    <View {...focusInShape} hitSlop={props.hitSlop} style={[styles.clip, containerStyle]}>
      <RipplePressable rippleColor={rippleColor} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });
