import { Marker } from '@maplibre/maplibre-react-native';
import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { getPlaceNames, palettes } from './look';
import { LEVEL_OFFSET } from './region';
import { mapSettings } from './settings';
import type { MapLabel, MapType, Region } from './types';

interface NamesProps {
  region: Region;
  type: MapType;
  labels?: MapLabel[];
}

/** Names of places as views: the map library here draws no Arabic letters without a glyph server. */
export function Names({ region, type, labels }: NamesProps) {
  const names = useMemo(() => getPlaceNames(mapSettings.language, labels), [labels]);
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
