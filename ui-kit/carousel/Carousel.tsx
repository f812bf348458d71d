import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spacer, setInert } from '../base';
import { useGetIsCurrentScreen } from '../handle';
import { horizontalDragStyle, prefersReducedMotion } from '../motion';
import { colors, getSize } from '../theme';
import { useSwipeableCarousel } from './useSwipeableCarousel';

const AUTOPLAY_DELAY = 4000;

interface CarouselProps<T> {
  data: readonly T[];
  renderItem: (slide: { item: T }) => ReactElement;
  /** Width on a 360 dp wide screen. Scaled to the actual screen. */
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
 * Shows slides that change by swiping or by themselves. In a loop, step numbers can exceed the number of
 * slides, so that the animation never has to jump back: with 3 slides, step 3 shows the first slide again.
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
  const { position, currentStep, targetStep, isDragged, moveBy, panHandlers } = useSwipeableCarousel({
    clampStep: (step) => (loop ? step : Math.min(Math.max(0, step), Math.max(0, count - 1))),
    width: size.width,
    direction,
    duration: scrollAnimationDuration,
  });

  const isCurrentScreen = useGetIsCurrentScreen();
  const advance = useEffectEvent(() => {
    if (isCurrentScreen() && !prefersReducedMotion()) moveBy(1);
  });
  const isPlaying = autoplay && count > 1 && !isDragged;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new slide restarts the timer
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => advance(), AUTOPLAY_DELAY);
    return () => clearInterval(timer);
  }, [isPlaying, currentStep]);

  function onKeyDown({ key }: { key: string }) {
    const next = { ArrowRight: direction, ArrowLeft: -direction }[key];
    if (next) moveBy(next);
  }

  // Renders all slides from the current one to the target, and one more on each side.
  const firstStep = Math.min(currentStep, targetStep) - 1;
  const steps = Array.from(
    { length: Math.abs(targetStep - currentStep) + 3 },
    (_, index) => firstStep + index,
  ).filter((step) => count > 0 && (loop || (step >= 0 && step < count)));
  const getSlideIndex = (step: number) => ((step % count) + count) % count;

  return (
    <View style={styles.column}>
      <View
        {...panHandlers}
        {...(count > 1 && {
          'aria-label': `${getSlideIndex(currentStep) + 1} / ${count}`,
          onKeyDown,
          role: 'group',
          tabIndex: 0,
        })}
        style={[
          { height: size.height, width: size.width },
          styles.strip,
          horizontalDragStyle,
          containerStyle,
        ]}
      >
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            {
              transform: [{ translateX: Animated.multiply(position, -direction * size.width) }],
            },
          ]}
        >
          {steps.map((step) => {
            const item = data[getSlideIndex(step)];
            return (
              <View
                key={step}
                ref={(slide) => setInert(slide, step !== currentStep)}
                aria-hidden={step !== currentStep}
                importantForAccessibility={step === currentStep ? 'auto' : 'no-hide-descendants'}
                style={[
                  StyleSheet.absoluteFill,
                  { transform: [{ translateX: direction * step * size.width }] },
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
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is identified by its position
            key={index}
            style={[getSize(8, 8), styles.dot, index === getSlideIndex(currentStep) && styles.current]}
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
