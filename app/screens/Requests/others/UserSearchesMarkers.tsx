import UserSearchIcon from 'lucide-react-native/icons/user-search';
import { StyleSheet, View } from 'react-native';
import type { UserSearch } from '@/app/api/requests';
import { MapMarker } from '@/app/components/map';
import { hasLocation } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { openCallout } from '@/app/state';
import { colors, shadows } from '@/ui-kit';

/**
 * Shows a marker for each property request of other users. The requests are in the Redux store, and the
 * screen updates them when the map moves.
 */
export function UserSearchesMarkers() {
  const dispatch = useAppDispatch();
  const userSearches = useAppSelector((state) => state.listing.userSearches);
  const selectedId = useAppSelector(({ general: { callout } }) =>
    callout.open && callout.type === 'user_searches' ? (callout.marker as UserSearch).user_search_id : null,
  );

  return userSearches.filter(hasLocation).map((request) => {
    const { user_search_id: id, location, title } = request;
    const isSelected = id === selectedId;
    return (
      <MapMarker
        key={id}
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
