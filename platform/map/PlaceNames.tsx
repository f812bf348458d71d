import { Text } from 'react-native';
import { Marker } from './Marker';
import { getPlaceNames, getTileUrl, palettes } from './mapStyle';
import { LEVEL_OFFSET } from './region';
import { mapSettings } from './settings';
import type { LatLng, MapType, Region } from './types';

interface PlaceNamesProps {
  region: Region;
  type: MapType;
}

/**
 * Shows the names of countries and cities, unless the map tiles contain them. Uses text views, because the map
 * libraries can't join Arabic letters.
 */
export function PlaceNames({ region, type }: PlaceNamesProps) {
  if (getTileUrl(type, mapSettings)) return null;
  const zoom = (region.zoom ?? Math.log2(360 / region.longitudeDelta) + LEVEL_OFFSET) - LEVEL_OFFSET;
  // Whether the distance between two places is less than these fractions of the visible region.
  const areNear = (place: LatLng, other: LatLng, width: number, height: number) =>
    Math.abs(place.longitude - other.longitude) < width * region.longitudeDelta &&
    Math.abs(place.latitude - other.latitude) < height * region.latitudeDelta;
  const { text: color, halo: textShadowColor } = palettes[type];

  return getPlaceNames(mapSettings.language)
    .filter(({ from, to, coordinate }) => from <= zoom && zoom < to && areNear(coordinate, region, 1, 1))
    .filter(
      // Leaves out names that would overlap the name of a larger city, which comes first.
      ({ coordinate }, index, names) =>
        !names.slice(0, index).some((larger) => areNear(coordinate, larger.coordinate, 0.16, 0.03)),
    )
    .map(({ name, coordinate, fontSize }) => (
      <Marker key={name} coordinate={coordinate} anchor="center" zIndex={0} isPlaceName>
        <Text
          style={{
            color,
            fontFamily: mapSettings.fontFamily,
            fontSize,
            textShadowColor,
            textShadowRadius: 2,
          }}
        >
          {name}
        </Text>
      </Marker>
    ));
}
