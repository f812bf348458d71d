import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapRegion } from '@/app/core/config';
import { centerOf, createRegionAround } from '@/app/core/helpers';
import { appStore } from '@/app/core/store';
import { type DistrictInfo, defaultState } from '@/app/state';
import { strings } from '@/app/texts';
import { CustomConfirmationDialog } from '@/ui-kit';
import { LocationSelectInput } from './LocationSelectInput';
import { useIsLoadingChosenPlace } from './useIsLoadingChosenPlace';

export interface PlaceSearchProps {
  visible: boolean;
  onDismiss: () => void;
  /** Called with the region of the chosen place. */
  onLocationUpdate: (region: MapRegion) => void;
}

interface PlaceDialogProps extends PlaceSearchProps {
  /** The size of the region around the chosen place, in degrees. */
  span: number;
}

/**
 * Shows a dialog for choosing a city and a district. Starts with the place of the map search and remembers
 * the last choice.
 */
export function PlaceDialog({ visible, span, onDismiss, onLocationUpdate }: PlaceDialogProps) {
  const [{ filter }] = useState(appStore.getState);
  const [city, setCity] = useState(filter.city);
  const [direction, setDirection] = useState(filter.direction);
  const [district, setDistrict] = useState<DistrictInfo | null>(filter.districtInfo);
  const isLocating = useIsLoadingChosenPlace();

  function select() {
    onDismiss();
    const { northEast, southWest } = district?.bounds ?? direction.bounds ?? city.bounds ?? {};
    const center = northEast && southWest && centerOf([northEast, southWest]);
    if (center) onLocationUpdate(createRegionAround(center, span));
  }

  return (
    <CustomConfirmationDialog
      accessibilityLabel={strings('choose_location')}
      visible={visible}
      dismissable
      onDismiss={onDismiss}
      neutralText={strings('cancel')}
      positiveText={strings('select')}
      positiveDisabled={isLocating}
      onPositive={select}
      containerStyle={styles.dialog}
    >
      <View style={styles.fields}>
        <LocationSelectInput
          city={city}
          direction={direction}
          district={district}
          onSelectCity={setCity}
          onSelectDirection={(chosen) => {
            setDirection(chosen);
            // Reset the district, because the previous district may be in another part of the city.
            setDistrict(defaultState.districtInfo);
          }}
          onSelectDistrict={setDistrict}
        />
      </View>
    </CustomConfirmationDialog>
  );
}

const styles = StyleSheet.create({ dialog: { width: 300 }, fields: { gap: 16 } });
