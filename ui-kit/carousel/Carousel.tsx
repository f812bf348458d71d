import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spacer, setInert } from '../base';
import { useIsCurrentScreen } from '../handle';
import { draggedSideways, prefersReducedMotion } from '../motion';
import { colors, getSize } from '../theme';
import { useSlides } from './useSlides';

const PAUSE = 4000;

interface CarouselProps<T> {
  data: readonly T[];
  renderItem: (slide: { item: T }) => ReactElement;
  /** In units of the 360-wide design. */
  width: number;
  height: number;
  loop?: boolean;
  autoplay?: boolean;
  /** "ar" puts the next slide on the left. */
  locale?: string;
  scrollAnimationDuration?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The steps run on without end, so that a loop never has to jump back: slide
 * number `step` modulo the count stands at `step` widths from the first one.
 */
export function Carousel<T>({
  data,
  renderItem,
  width,
  height,
  loop = true,
  autoplay = true,
  locale,
  scrollAnimationDuration = 1000,
  containerStyle,
}: CarouselProps<T>) {
  const size = getSize(width, height);
  const direction = locale === 'ar' ? -1 : 1;
  const count = data.length;
  const { position, settled, target, isDragged, move, panHandlers } = useSlides({
    clamp: (step) => (loop ? step : Math.min(Math.max(0, step), Math.max(0, count - 1))),
    width: size.width,
    direction,
    duration: scrollAnimationDuration,
  });

  const isCurrentScreen = useIsCurrentScreen();
  const advance = useEffectEvent(() => {
    if (isCurrentScreen() && !prefersReducedMotion()) move(1);
  });
  const isPlaying = autoplay && count > 1 && !isDragged;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the pause starts anew with each slide
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => advance(), PAUSE);
    return () => clearInterval(timer);
  }, [isPlaying, settled]);

  function onKeyDown({ key }: { key: string }) {
    const next = { ArrowRight: direction, ArrowLeft: -direction }[key];
    if (next) move(next);
  }

  // All between the slide that was left and the one that is coming, and one more on either side.
  const first = Math.min(settled, target) - 1;
  const steps = Array.from({ length: Math.abs(target - settled) + 3 }, (_, index) => first + index).filter(
    (place) => count > 0 && (loop || (place >= 0 && place < count)),
  );
  const indexOf = (place: number) => ((place % count) + count) % count;

  return (
    <View style={styles.column}>
      <View
        {...panHandlers}
        {...(count > 1 && {
          'aria-label': `${indexOf(settled) + 1} / ${count}`,
          onKeyDown,
          role: 'group',
          tabIndex: 0,
        })}
        style={[{ height: size.height, width: size.width }, styles.strip, draggedSideways, containerStyle]}
      >
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            {
              transform: [{ translateX: Animated.multiply(position, -direction * size.width) }],
            },
          ]}
        >
          {steps.map((place) => {
            const item = data[indexOf(place)];
            return (
              <View
                key={place}
                ref={(slide) => setInert(slide, place !== settled)}
                aria-hidden={place !== settled}
                importantForAccessibility={place === settled ? 'auto' : 'no-hide-descendants'}
                style={[
                  StyleSheet.absoluteFill,
                  { transform: [{ translateX: direction * place * size.width }] },
                ]}
              >
                {item === undefined ? null : renderItem({ item })}
              </View>
            );
          })}
        </Animated.View>
      </View>
      <Spacer width={width} height={18} />
      <View style={styles.dots}>
        {data.map((_, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
            key={index}
            style={[getSize(8, 8), styles.dot, index === indexOf(settled) && styles.current]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  strip: { overflow: 'hidden' },
  dots: { flexDirection: 'row', gap: 6, justifyContent: 'center' },
  dot: { backgroundColor: colors.PRIMARY_03, borderRadius: 8 },
  current: { backgroundColor: colors.PRIMARY, transform: [{ scale: 1.2 }] },
});
