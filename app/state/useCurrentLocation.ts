import { useQuery } from '@tanstack/react-query';
import { updateUserLocation } from '@/app/api/users';
import { noop } from '@/app/core/helpers';
import { getCurrentLocation } from '@/app/core/position';
import { useUser } from './useUser';

interface Options {
  askForLocation?: boolean;
  enabled?: boolean;
  uniqueQueryId?: string;
  forceUpdate?: boolean;
}

export function useCurrentLocation({
  askForLocation,
  enabled = true,
  uniqueQueryId,
  forceUpdate,
}: Options = {}) {
  const { user } = useUser();
  const userId = user?.user_id;

  const { data: currentLocation, refetch: fetchLocation } = useQuery({
    queryKey: ['currentLocation', userId, uniqueQueryId, askForLocation],
    queryFn: async () => {
      const position = await getCurrentLocation(askForLocation);
      // A failed report has been shown and is repeated with the next position.
      if (position && userId) updateUserLocation({ ...position, forceUpdate }).catch(noop);
      return position;
    },
    // The device finds itself without a connection too.
    networkMode: 'always',
    enabled: enabled && Boolean(userId),
  });

  return { currentLocation, fetchLocation };
}
