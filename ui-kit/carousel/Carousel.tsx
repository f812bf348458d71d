import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spacer, setInert } from '../base';
import { useIsCurrentScreen } from '../handle';
import { motionDuration, prefersReducedMotion, useNativeDriver } from '../motion';
import { colors, getSize } from '../theme';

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
  const [step, setStep] = useState(0);
  const [isDragged, setIsDragged] = useState(false);
  const [position] = useState(() => new Animated.Value(0));

  function goTo(target: number) {
    const next = loop ? target : Math.min(Math.max(0, target), Math.max(0, count - 1));
    Animated.timing(position, {
      toValue: next,
      duration: motionDuration(scrollAnimationDuration),
      useNativeDriver,
    }).start(({ finished }) => finished && setStep(next));
  }

  const isCurrentScreen = useIsCurrentScreen();
  const advance = useEffectEvent(() => {
    if (isCurrentScreen() && !prefersReducedMotion()) goTo(step + 1);
  });
  const isPlaying = autoplay && count > 1 && !isDragged;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the pause starts anew with each slide
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => advance(), PAUSE);
    return () => clearInterval(timer);
  }, [isPlaying, step]);

  const drag = (dx: number) => {
    const moved = (-direction * dx) / size.width;
    return step + Math.min(1, Math.max(-1, moved));
  };
  function release(dx: number, vx: number) {
    setIsDragged(false);
    const moved = drag(dx) - step;
    const isFlick = Math.abs(vx) > 0.3;
    goTo(step + (Math.abs(moved) > 0.5 || isFlick ? Math.sign(moved) : 0));
  }
  const handlers = useRef({ drag, release });
  useEffect(() => {
    handlers.current = { drag, release };
  });

  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        position.stopAnimation();
        setIsDragged(true);
      },
      onPanResponderMove: (_, { dx }) => position.setValue(handlers.current.drag(dx)),
      onPanResponderRelease: (_, { dx, vx }) => handlers.current.release(dx, vx),
      onPanResponderTerminate: (_, { dx }) => handlers.current.release(dx, 0),
    }),
  );

  function onKeyDown({ key }: { key: string }) {
    const next = { ArrowRight: direction, ArrowLeft: -direction }[key];
    if (next) goTo(step + next);
  }

  const steps = [step - 1, step, step + 1].filter(
    (place) => count > 0 && (loop || (place >= 0 && place < count)),
  );
  const indexOf = (place: number) => ((place % count) + count) % count;

  return (
    <View style={styles.column}>
      <View
        {...responder.panHandlers}
        {...(count > 1 && {
          'aria-label': `${indexOf(step) + 1} / ${count}`,
          onKeyDown,
          role: 'group',
          tabIndex: 0,
        })}
        // The slides would cover a focus drawn inside.
        style={[{ height: size.height, outlineOffset: 2, width: size.width }, styles.strip, containerStyle]}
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
                ref={(slide) => setInert(slide, place !== step)}
                aria-hidden={place !== step}
                importantForAccessibility={place === step ? 'auto' : 'no-hide-descendants'}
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
            style={[getSize(8, 8), styles.dot, index === indexOf(step) && styles.current]}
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
