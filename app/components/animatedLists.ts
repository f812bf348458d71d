import type { ReactElement } from 'react';
import { Animated } from 'react-native';
import { List, type ListProps } from '@/ui-kit';

export const AnimatedScrollView = Animated.ScrollView;

type AnimatedListProps<Item> = Omit<ListProps<Item>, 'style' | 'contentContainerStyle'> &
  Animated.WithAnimatedObject<Pick<ListProps<Item>, 'style' | 'contentContainerStyle'>>;

/** A list that accepts animated styles and scroll handlers from `Animated.event`. */
export const AnimatedFlatList = Animated.createAnimatedComponent(List) as unknown as <Item>(
  props: AnimatedListProps<Item>,
) => ReactElement;
