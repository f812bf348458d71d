import UserSearchIcon from 'lucide-react-native/icons/user-search';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserSearch } from '@/app/api/requests';
import { MapMarker } from '@/app/components/map';
import { hasLocation } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { openCallout } from '@/app/state';
import { colors, shadows } from '@/ui-kit';

interface RequestMarkerProps {
  request: UserSearch & { location: NonNullable<UserSearch['location']> };
  isSelected: boolean;
}

// Memoized, so that a press redraws only the markers whose selection changes. The map can show thousands.
const RequestMarker = memo(function RequestMarker({ request, isSelected }: RequestMarkerProps) {
  const dispatch = useAppDispatch();
  const { user_search_id: id, location, title } = request;
  return (
    <MapMarker
      marker={{ id, location }}
      anchor="center"
      accessibilityLabel={title ?? ''}
      onPress={() => dispatch(openCallout({ marker: request, type: 'user_searches' }))}
    >
      <View style={[styles.pin, isSelected && styles.selected]}>
        <UserSearchIcon size={22} color={isSelected ? colors.WHITE : colors.RED} />
      </View>
    </MapMarker>
  );
});

/**
 * Shows a marker for each property request of other users. The requests are in the Redux store, and the
 * screen updates them when the map moves.
 */
export function UserSearchesMarkers() {
  const userSearches = useAppSelector((state) => state.listing.userSearches);
  const selectedId = useAppSelector(({ general: { callout } }) =>
    callout.open && callout.type === 'user_searches' ? (callout.marker as UserSearch).user_search_id : null,
  );
  return userSearches
    .filter(hasLocation)
    .map((request) => (
      <RequestMarker
        key={request.user_search_id}
        request={request}
        isSelected={request.user_search_id === selectedId}
      />
    ));
}

const styles = StyleSheet.create({
  pin: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: colors.RED,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
    ...shadows.xs,
  },
  selected: { backgroundColor: colors.RED },
});
