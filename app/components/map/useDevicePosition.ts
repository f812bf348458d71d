import { useMemo, useRef } from 'react';
import { useCurrentLocation } from '@/app/state';

/**
 * For maps with a "My location" button. The phone may need seconds to find its position. If
 * `ignoreLatePosition` is called meanwhile, `fetchPosition` returns undefined. Call it when the user moves the map
 * or chooses another place.
 */
export function useDevicePosition() {
  const { fetchLocation } = useCurrentLocation({ askForLocation: true, enabled: false });
  const choices = useRef(0);
  return useMemo(() => {
    const ignoreLatePosition = () => {
      choices.current += 1;
    };
    return {
      ignoreLatePosition,
      fetchPosition: async () => {
        const choicesAtStart = choices.current;
        const { data: position } = await fetchLocation();
        return choices.current === choicesAtStart ? position : undefined;
      },
    };
  }, [fetchLocation]);
}
