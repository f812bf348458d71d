import { type ReactNode, useState } from 'react';
import { Pager } from '@/ui-kit';

interface MediaPagerProps {
  count: number;
  renderPage: (position: number) => ReactNode;
}

/** Shows images or videos that the user can swipe through. Always loads one page ahead. */
export function MediaPager({ count, renderPage }: MediaPagerProps) {
  const [index, setIndex] = useState(0);
  const [furthest, setFurthest] = useState(0);

  function show(next: number) {
    setIndex(next);
    setFurthest(Math.max(furthest, next));
  }

  return (
    <Pager
      pages={Array.from({ length: count }, (_, position) =>
        position > furthest + 1 ? null : renderPage(position),
      )}
      index={index}
      onSwipe={show}
    />
  );
}
