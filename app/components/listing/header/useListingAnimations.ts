import { useState } from 'react';
import { Animated } from 'react-native';
import { useScrollOffset } from '@/app/components';

const NEAR_THE_END = 50;

export function useListingAnimations() {
  // The header divides by it, also before the pictures have been laid out.
  const [mediaHeight] = useState(() => new Animated.Value(1));
  const [showRelatedAds, setShowRelatedAds] = useState(false);

  const { y, onScroll } = useScrollOffset(({ layoutMeasurement, contentOffset, contentSize }) => {
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_THE_END) {
      setShowRelatedAds(true);
    }
  });

  return { scrollHandler: onScroll, y, mediaHeight, showRelatedAds };
}
