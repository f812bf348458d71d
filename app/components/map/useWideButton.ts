import { useState } from 'react';

/** The button back to the map shows its name while the user moves on down the list. */
export function useWideButton() {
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
