import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { deviceInfo, type MapRegion } from '@/app/core/config';
import { createRegionAround } from '@/app/core/helpers';
import { useCurrentLocation } from '@/app/state';
import { strings } from '@/app/texts';
import { noPadding } from '@/platform/map';
import { BaseTarvikPressable, colors, Dimensions, rounded, TarvikShadow, TarvikText } from '@/ui-kit';
import { BaseMapView, CenteredMarker, MyLocationIcon, SatelliteIcon } from '../map';
import { PlaceDialog } from './PlaceDialog';

interface LocationInputProps {
  /** The visible region of the map. A new value moves the map. The chosen place is at the center. */
  value?: MapRegion | null;
  /** Called with the new region after the user has moved the map or chosen a place. */
  onChange: (region: MapRegion) => void;
  /** Called repeatedly while the map moves, also while it glides on after the user has lifted the finger. */
  onMove?: (region: MapRegion) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const SPAN = 0.04;
const buttonSize = { width: 40, height: 40, iconSize: 20 };

/** Lets the user choose a place by moving a map under a fixed pin. */
export function LocationInput({ value, onChange, onMove, containerStyle }: LocationInputProps) {
  const [isSearching, setIsSearching] = useState(false);
  const { fetchLocation } = useCurrentLocation({ askForLocation: true, enabled: false });

  const currentValueToken = useRef<object>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each newly chosen place needs a new token
  useEffect(() => {
    currentValueToken.current = {};
    return () => {
      currentValueToken.current = undefined;
    };
  }, [value]);

  async function showDevicePosition() {
    const tokenAtStart = currentValueToken.current;
    const { data: position } = await fetchLocation();
    // Ignore the position if the user has chosen another place or left the screen meanwhile.
    if (position && currentValueToken.current === tokenAtStart) onChange(createRegionAround(position, SPAN));
  }

  return (
    <View style={[styles.whole, containerStyle]}>
      <BaseMapView
        initialRegion={value ?? null}
        region={value ?? undefined}
        mapPadding={noPadding}
        rotateEnabled={false}
        showsUserLocation
        onRegionChange={(region, { isGesture }) => {
          if (isGesture) onMove?.(region);
        }}
        onRegionChangeComplete={(region, { isGesture }) => {
          if (isGesture) onChange(region);
        }}
      />
      <CenteredMarker />
      <TarvikShadow size="sm" containerStyle={styles.search}>
        <BaseTarvikPressable
          accessibilityRole="button"
          accessibilityLabel={strings('search_other_place')}
          onPress={() => setIsSearching(true)}
          containerStyle={rounded.sm}
          style={styles.field}
        >
          <Search size={20} color={colors.GRAY_03} />
          <TarvikText fontWeight="light" color={colors.GRAY_03} numberOfLines={1}>
            {strings('search_other_place')}
          </TarvikText>
        </BaseTarvikPressable>
      </TarvikShadow>
      <View style={styles.buttons} pointerEvents="box-none">
        <MyLocationIcon {...buttonSize} onPress={showDevicePosition} />
        <SatelliteIcon {...buttonSize} />
      </View>
      <PlaceDialog
        visible={isSearching}
        span={SPAN}
        onDismiss={() => setIsSearching(false)}
        onLocationUpdate={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { width: deviceInfo.width, height: deviceInfo.height },
  search: {
    ...rounded.sm,
    position: 'absolute',
    top: 10,
    alignSelf: 'center',
    width: '95%',
    backgroundColor: colors.WHITE,
  },
  field: {
    minHeight: Dimensions.fieldHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
  },
  buttons: { position: 'absolute', bottom: 40, end: 10 },
});
