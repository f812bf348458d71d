import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedPlaceName, LocationSelectInput, useIsLoadingChosenPlace } from '@/app/components/places';
import { logUserAction, type toAnalyticsCategoryParams } from '@/app/core/analytics';
import { isEmpty } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import {
  type DistrictInfo,
  defaultState,
  type FilterState,
  updateCity,
  updateDirection,
  updateDistrict,
} from '@/app/state';
import { strings } from '@/app/texts';
import { useAppWindowSize } from '@/platform/window';
import { BottomDrawer, LocationChoiceInput } from '@/ui-kit';

function formatSearchedPlace({ location, city, districtInfo, direction }: FilterState) {
  if (location) return location;
  const places = districtInfo.district_id ? [city, districtInfo, direction] : [city, direction];
  // Leaves out missing names. A place far from every city has no names.
  return places.map(getLocalizedPlaceName).filter(Boolean).join(', ');
}

interface Place {
  city: FilterState['city'];
  direction: FilterState['direction'];
  district: DistrictInfo;
}

// Holds the place chosen in the drawer until the user confirms. Resets the choice when the user searches for
// a place by name, because that search applies immediately.
function useChosenPlace({ city, direction, districtInfo, placeChoice }: FilterState) {
  const [chosen, setChosen] = useState<Partial<Place>>({});
  const [lastPlaceChoice, setLastPlaceChoice] = useState(placeChoice);
  if (lastPlaceChoice !== placeChoice) {
    setLastPlaceChoice(placeChoice);
    setChosen({});
  }
  const place: Place = { city, direction, district: districtInfo, ...chosen };
  const choose = (part: Partial<Place>) => setChosen((others) => ({ ...others, ...part }));
  return { place, choose, isUnchanged: isEmpty(chosen) };
}

export function LocationFilterField({
  analytics,
}: {
  analytics: ReturnType<typeof toAnalyticsCategoryParams>;
}) {
  const dispatch = useAppDispatch();
  const filter = useAppSelector((state) => state.filter);
  const { place, choose, isUnchanged } = useChosenPlace(filter);
  const [isOpen, setIsOpen] = useState(false);
  const { height } = useAppWindowSize();
  const { city, direction, district } = place;
  const isLocating = useIsLoadingChosenPlace();

  const open = () => {
    logUserAction('click_interaction', { target: 'change_location', ...analytics });
    setIsOpen(true);
  };

  const onLocationInputConfirm = () => {
    setIsOpen(false);
    if (filter.location && isUnchanged) return;
    dispatch(updateCity(city));
    dispatch(updateDirection(direction));
    dispatch(updateDistrict(district));
    const names = [city, direction, district].map(({ name_en }) => name_en);
    logUserAction('change_location', { ...analytics, value: names.join(',') });
  };

  return (
    <>
      <LocationChoiceInput
        title={strings('address')}
        value={formatSearchedPlace(filter)}
        changeLocationText={strings('question_choose_other_location')}
        onPress={open}
      />
      <BottomDrawer
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={strings('map_location')}
        confirmText={strings('ok')}
        confirmLoading={isLocating}
        onConfirm={onLocationInputConfirm}
        sheetContainerStyle={{ minHeight: height / 2 }}
      >
        <View style={styles.content}>
          <LocationSelectInput
            useGoogleSearch
            city={city}
            direction={direction}
            district={district}
            onSelectCity={(chosen) => choose({ city: chosen })}
            // A direction is a part of the city. Clear the district, which may be in another part.
            onSelectDirection={(chosen) => choose({ direction: chosen, district: defaultState.districtInfo })}
            onSelectDistrict={(chosen) => choose({ district: chosen ?? defaultState.districtInfo })}
          />
        </View>
      </BottomDrawer>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
});
