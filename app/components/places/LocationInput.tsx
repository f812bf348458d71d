import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { deviceInfo, type MapRegion } from '@/app/core/config';
import { regionAround } from '@/app/core/helpers';
import { useCurrentLocation } from '@/app/state';
import { strings } from '@/app/texts';
import { noPadding } from '@/platform/map';
import { BaseTarvikPressable, colors, Dimensions, rounded, TarvikShadow, TarvikText } from '@/ui-kit';
import { BaseMapView, CenteredMarker, MyLocationIcon, SatelliteIcon } from '../map';
import { PlaceDialog } from './PlaceDialog';

interface LocationInputProps {
  /** What the map shows: a new value moves it. The chosen place is its centre. */
  value?: MapRegion | null;
  /** Gets each region that the user settles on. */
  onChange: (region: MapRegion) => void;
  /** Gets those on the way there too: the map glides on after the finger has left it. */
  onMove?: (region: MapRegion) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const SPAN = 0.04;
const button = { width: 40, height: 40, iconSize: 20 };

/** Chooses a place by moving the map below a pin. */
export function LocationInput({ value, onChange, onMove, containerStyle }: LocationInputProps) {
  const [isSearching, setIsSearching] = useState(false);
  const { fetchLocation } = useCurrentLocation({ askForLocation: true, enabled: false });

  const shown = useRef<object>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each value is another place to start from
  useEffect(() => {
    shown.current = {};
    return () => {
      shown.current = undefined;
    };
  }, [value]);

  async function showOwnPlace() {
    const before = shown.current;
    const { data: position } = await fetchLocation();
    // A slow device may find itself when its user has chosen another place, or has gone on with this one.
    if (position && shown.current === before) onChange(regionAround(position, SPAN));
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
        <MyLocationIcon {...button} onPress={showOwnPlace} />
        <SatelliteIcon {...button} />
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
