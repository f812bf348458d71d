import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BaseTarvikPressable,
  colors,
  getPressedStateProps,
  type IconComponent,
  TarvikShadow,
} from '@/ui-kit';

interface RoundButtonProps {
  icon?: IconComponent;
  iconSize?: number;
  iconColor?: string;
  /** Shown instead of an icon. */
  children?: ReactNode;
  label: string;
  size?: number;
  hasShadow?: boolean;
  selected?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function RoundButton({
  icon: Icon,
  iconSize = 22,
  iconColor = colors.GRAY_07,
  children,
  label,
  size = 40,
  hasShadow,
  selected,
  disabled,
  onPress,
}: RoundButtonProps) {
  const shape = { width: size, height: size, borderRadius: size / 2 };
  return (
    <TarvikShadow size={hasShadow ? 'sm' : 'none'} containerStyle={shape}>
      <BaseTarvikPressable
        aria-label={label}
        {...(selected !== undefined && getPressedStateProps(selected))}
        disabled={disabled}
        onPress={onPress}
        containerStyle={[shape, styles.white]}
        style={styles.center}
      >
        <View pointerEvents="none">
          {children ?? (Icon && <Icon width={iconSize} height={iconSize} color={iconColor} />)}
        </View>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.WHITE },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
