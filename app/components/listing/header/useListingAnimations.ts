import { useState } from 'react';
import { Animated } from 'react-native';
import { useScrollOffset } from '@/app/components';

const END_THRESHOLD = 50;

export function useListingAnimations() {
  // Starts with 1 instead of 0, because the header divides by this height even before the photos have been
  // measured.
  const [mediaHeight] = useState(() => new Animated.Value(1));
  const [showRelatedAds, setShowRelatedAds] = useState(false);

  const { y, onScroll } = useScrollOffset(({ layoutMeasurement, contentOffset, contentSize }) => {
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - END_THRESHOLD) {
      setShowRelatedAds(true);
    }
  });

  return { scrollHandler: onScroll, y, mediaHeight, showRelatedAds };
}
