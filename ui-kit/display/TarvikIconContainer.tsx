import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  type IconComponent,
  IconTranslatorComponent,
  Pressable,
  TarvikText,
  type TarvikTextProps,
} from '../base';
import { bg, border, colors, getSize, rounded, shadows } from '../theme';
import { TarvikBadge, type TarvikBadgeProps } from './TarvikBadge';

interface TarvikIconContainerProps extends Omit<TarvikTextProps, 'children' | 'containerStyle' | 'onPress'> {
  icon?: IconComponent;
  iconSize?: number;
  iconColor?: string;
  width: number;
  height: number;
  backgroundColor?: string;
  shadow?: keyof typeof shadows;
  borderRadius?: keyof typeof rounded;
  onPress?: () => void;
  title?: string;
  titleColor?: string;
  badgeTitle?: string | number;
  badgeProps?: TarvikBadgeProps;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

export function TarvikIconContainer({
  icon,
  iconSize,
  iconColor = colors.GRAY_01,
  width,
  height,
  backgroundColor,
  shadow = 'xs',
  borderRadius = 'sm',
  onPress,
  title,
  titleColor,
  badgeTitle,
  badgeProps,
  containerStyle,
  accessibilityLabel = title,
  ...textProps
}: TarvikIconContainerProps) {
  return (
    <Pressable
      testID="TarvikIconContainer"
      accessible={Boolean(onPress)}
      tabIndex={onPress ? 0 : -1}
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={accessibilityLabel}
      disabled={!onPress}
      onPress={onPress}
      hitSlop={10}
      style={({ pressed }) => [
        containerStyle,
        getSize(width, height),
        shadows[shadow],
        rounded[borderRadius],
        styles.box,
        { backgroundColor },
        pressed && [border.hairLine, bg.gray_1],
      ]}
    >
      {badgeTitle ? <TarvikBadge top={-10} left={-15} {...badgeProps} title={badgeTitle} /> : null}
      <IconTranslatorComponent
        icon={icon}
        size={iconSize === undefined ? 24 : getSize(iconSize, iconSize).width}
        color={iconColor}
      />
      {title ? (
        <TarvikText {...textProps} color={titleColor}>
          {title}
        </TarvikText>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', alignSelf: 'center', justifyContent: 'center' },
});
