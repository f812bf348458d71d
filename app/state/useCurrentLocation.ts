import { updateUserLocation } from '@/app/api/users';
import { noop } from '@/app/core/helpers';
import { getCurrentLocation } from '@/app/core/position';
import { useOwnQuery } from './useOwnQuery';
import { useUser } from './useUser';

interface Options {
  askForLocation?: boolean;
  enabled?: boolean;
  uniqueQueryId?: string;
  forceUpdate?: boolean;
}

export function useCurrentLocation({ askForLocation, enabled, uniqueQueryId, forceUpdate }: Options = {}) {
  const { user } = useUser();

  const { data: currentLocation, refetch: fetchLocation } = useOwnQuery({
    queryKey: ['currentLocation', uniqueQueryId, askForLocation],
    queryFn: async () => {
      const position = await getCurrentLocation(askForLocation);
      // A failed report is no news to its user, and is repeated with the next position.
      if (position && user) updateUserLocation({ ...position, forceUpdate }).catch(noop);
      return position;
    },
    // The device finds itself without a connection too.
    networkMode: 'always',
    enabled,
  });

  return { currentLocation, fetchLocation };
}
