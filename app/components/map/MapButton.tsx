import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { BaseTarvikPressable, colors, getSize, TarvikShadow, TarvikText, useToastObstacle } from '@/ui-kit';
import { useFadeAnimation } from '../useFadeAnimation';

interface MapButtonProps {
  label: string;
  visible?: boolean;
  /** The edge of the screen next to which the button is shown. */
  edge?: 'start' | 'end';
  duration?: number;
  width?: number;
  height?: number;
  /** A short text at the top of the button. */
  badge?: string;
  onPress: () => void;
  children: ReactNode;
}

const circle = getSize(38, 38);

/** Shows a round white button on a map. The button slides off the screen when `visible` is false. */
export function MapButton({
  label,
  visible = true,
  edge = 'end',
  duration = 200,
  width = circle.width,
  height = circle.height,
  badge,
  onPress,
  children,
}: MapButtonProps) {
  const side = (edge === 'end') === (appConfig.lang === 'en') ? 'right' : 'left';
  const diameter = Math.min(width, height);
  const { styles: slide, pointerEvents } = useFadeAnimation({ side, visible, duration });
  const toastObstacleRef = useToastObstacle();
  return (
    <Animated.View
      ref={visible ? toastObstacleRef : undefined}
      style={[{ width, height }, styles.slot, slide]}
      pointerEvents={pointerEvents}
    >
      <TarvikShadow size="sm" containerStyle={styles.round}>
        <BaseTarvikPressable
          containerStyle={styles.round}
          accessibilityRole="button"
          accessibilityLabel={label}
          aria-hidden={!visible}
          tabIndex={visible ? 0 : -1}
          onPress={onPress}
        >
          <View style={[{ width: diameter, height: diameter }, styles.icon]}>{children}</View>
        </BaseTarvikPressable>
      </TarvikShadow>
      {Boolean(badge) && (
        <View style={styles.badgeWrapper} pointerEvents="none">
          <View style={styles.badge}>
            <TarvikText
              color={colors.WHITE}
              numberOfLines={1}
              adjustsFontSizeToFit={false}
              allowFontScaling={false}
              customStyle={styles.text}
            >
              {badge}
            </TarvikText>
          </View>
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slot: { marginVertical: 5, alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: 180, backgroundColor: colors.WHITE },
  // Wider than the button: Yoga limits an absolute view to its parent's width, which would cut the text.
  badgeWrapper: { position: 'absolute', top: -8, start: -20, end: -20, alignItems: 'center' },
  badge: {
    paddingHorizontal: 5,
    borderRadius: 7,
    backgroundColor: colors.BLUE_10,
  },
  text: { fontSize: 9, lineHeight: 14 },
  icon: { alignItems: 'center', justifyContent: 'center' },
});
