import { useState } from 'react';

/** Expands the list's map button when the user scrolls down, and collapses the button when they scroll up. */
export function useExpandButtonOnScroll() {
  const [isWide, setIsWide] = useState(false);
  const [handlers] = useState(() => {
    let offset = 0;
    let isDragging = false;
    return {
      onScrollBeginDrag: () => {
        isDragging = true;
      },
      onScrollEndDrag: () => {
        isDragging = false;
      },
      onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) => {
        const { y } = nativeEvent.contentOffset;
        if (isDragging && y !== offset) setIsWide(y > offset);
        offset = y;
      },
    };
  });
  return { isWide, handlers };
}
