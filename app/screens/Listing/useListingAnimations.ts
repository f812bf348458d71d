import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useNativeDriver } from '@/ui-kit';

const NEAR_THE_END = 50;

export function useListingAnimations() {
  const [y] = useState(() => new Animated.Value(0));
  // The header divides by it, also before the pictures have been laid out.
  const [mediaHeight] = useState(() => new Animated.Value(1));
  const [showRelatedAds, setShowRelatedAds] = useState(false);

  const [scrollHandler] = useState(() =>
    Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y } } }], {
      useNativeDriver,
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
        const isCovered = layoutMeasurement.height === 0;
        if (!isCovered && layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_THE_END) {
          setShowRelatedAds(true);
        }
      },
    }),
  );

  return { scrollHandler, y, mediaHeight, showRelatedAds };
}
