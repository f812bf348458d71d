import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { UserSearch } from '@/app/api/requests';
import { useFadeAnimation } from '@/app/components';
import { useAppSelector } from '@/app/core/store';
import { TarvikShadow } from '@/ui-kit';
import { UserSearchCard } from './UserSearchCard';

const SLIDE = 250;

// The card stays until it has slid out, and is not there at all before the first marker is pressed.
function useIsDrawn(isOpen: boolean) {
  const [isDrawn, setIsDrawn] = useState(isOpen);
  useEffect(() => {
    const timer = setTimeout(() => setIsDrawn(isOpen), isOpen ? 0 : SLIDE);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isDrawn;
}

/** The card of the marker that was pressed, above the map's buttons. */
export function UserSearchCallout({ bottom }: { bottom: number }) {
  const { marker, open, type } = useAppSelector((state) => state.general.callout);
  const isOfRequest = type === 'user_searches';
  const visible = open && isOfRequest;
  const isDrawn = useIsDrawn(visible);
  const { styles: slide, pointerEvents } = useFadeAnimation({ side: 'right', visible, duration: SLIDE });
  const request = isOfRequest ? (marker as UserSearch | null) : null;
  if (!isDrawn || !request?.location) return null;
  return (
    <Animated.View style={[styles.place, { bottom }, slide]} pointerEvents={pointerEvents}>
      <TarvikShadow size="sm" containerStyle={styles.shadow}>
        <UserSearchCard userSearch={request} />
      </TarvikShadow>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 3, start: '3%', width: '94%' },
  shadow: { borderRadius: 12 },
});
