import { Marker } from '@maplibre/maplibre-react-native';
import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { getPlaceNamesAndLabels, palettes } from './mapStyle';
import { LEVEL_OFFSET } from './region';
import { mapSettings } from './settings';
import type { MapLabel, MapType, Region } from './types';

interface PlaceNamesProps {
  region: Region;
  type: MapType;
  labels?: MapLabel[];
}

/** Shows place names as text views, because the native map library needs a glyph server for Arabic text. */
export function PlaceNames({ region, type, labels }: PlaceNamesProps) {
  const names = useMemo(() => getPlaceNamesAndLabels(mapSettings.language, labels), [labels]);
  const zoom = (region.zoom ?? Math.log2(360 / region.longitudeDelta) + LEVEL_OFFSET) - LEVEL_OFFSET;
  const isNear = (value: number, center: number, span: number) => Math.abs(value - center) < span;
  const colors = palettes[type];
  return names
    .filter(
      ({ from, to, longitude, latitude }) =>
        from <= zoom &&
        zoom < to &&
        isNear(longitude, region.longitude, region.longitudeDelta) &&
        isNear(latitude, region.latitude, region.latitudeDelta),
    )
    .map(({ key, longitude, latitude, title, size }) => (
      <Marker key={key} id={`name ${key}`} lngLat={[longitude, latitude]} style={styles.name}>
        <Text
          style={{ fontSize: size, color: colors.text, textShadowColor: colors.halo, textShadowRadius: 2 }}
        >
          {title}
        </Text>
      </Marker>
    ));
}

const styles = StyleSheet.create({ name: { zIndex: 0, pointerEvents: 'none' } });
