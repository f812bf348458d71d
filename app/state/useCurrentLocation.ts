import { updateUserLocation } from '@/app/api/users';
import { noop } from '@/app/core/helpers';
import { getCurrentLocation } from '@/app/core/position';
import { useSignedInQuery } from './useSignedInQuery';
import { useUser } from './useUser';

interface Options {
  askForLocation?: boolean;
  enabled?: boolean;
  uniqueQueryId?: string;
  forceUpdate?: boolean;
}

export function useCurrentLocation({ askForLocation, enabled, uniqueQueryId, forceUpdate }: Options = {}) {
  const { user } = useUser();

  const { data: currentLocation, refetch: fetchLocation } = useSignedInQuery({
    queryKey: ['currentLocation', uniqueQueryId, askForLocation],
    queryFn: async () => {
      const position = await getCurrentLocation(askForLocation);
      // Ignore errors: users don't need to know about them, and the next position is sent anyway.
      if (position && user) updateUserLocation({ ...position, forceUpdate }).catch(noop);
      return position;
    },
    // The device can determine its position offline.
    networkMode: 'always',
    enabled,
  });

  return { currentLocation, fetchLocation };
}
