import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { UserSearch } from '@/app/api/requests';
import { useFadeAnimation } from '@/app/components';
import { useAppSelector } from '@/app/core/store';
import { TarvikShadow } from '@/ui-kit';
import { UserSearchCard } from './UserSearchCard';

const SLIDE_DURATION = 250;

// Returns whether the card is rendered. Stays true until the closing animation has ended.
function useIsRendered(isOpen: boolean) {
  const [isRendered, setIsRendered] = useState(isOpen);
  useEffect(() => {
    const timer = setTimeout(() => setIsRendered(isOpen), isOpen ? 0 : SLIDE_DURATION);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isRendered;
}

/** Shows the request whose marker was pressed, in a card above the map's buttons. */
export function UserSearchCallout({ bottom }: { bottom: number }) {
  const { marker, open, type } = useAppSelector((state) => state.general.callout);
  const isOfRequest = type === 'user_searches';
  const visible = open && isOfRequest;
  const isRendered = useIsRendered(visible);
  const { styles: slide, pointerEvents } = useFadeAnimation({
    side: 'right',
    visible,
    duration: SLIDE_DURATION,
  });
  const request = isOfRequest ? (marker as UserSearch | null) : null;
  if (!isRendered || !request?.location) return null;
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
