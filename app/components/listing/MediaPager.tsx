import { type ReactNode, useState } from 'react';
import { Pager } from '@/ui-kit';

interface MediaPagerProps {
  count: number;
  draw: (position: number) => ReactNode;
}

/** Pictures side by side. They are asked for one page ahead. */
export function MediaPager({ count, draw }: MediaPagerProps) {
  const [index, setIndex] = useState(0);
  const [furthest, setFurthest] = useState(0);

  function show(next: number) {
    setIndex(next);
    setFurthest(Math.max(furthest, next));
  }

  return (
    <Pager
      pages={Array.from({ length: count }, (_, position) =>
        position > furthest + 1 ? null : draw(position),
      )}
      index={index}
      onSwipe={show}
    />
  );
}
