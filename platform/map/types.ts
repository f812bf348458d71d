import type { ReactNode, Ref } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

export interface LatLng {
  latitude: number;
  longitude: number;
}

/** The area that a map shows, without the edges covered by `mapPadding`. */
export interface Region extends LatLng {
  latitudeDelta: number;
  longitudeDelta: number;
  /**
   * Zoom level. At level 0, the world map is 256 layout pixels wide. Set by the map, and ignored in regions
   * passed to the map.
   */
  zoom?: number;
}

export interface RegionDetails {
  /** True if the user moved the map. False if the app or a new size of the map caused the change. */
  isGesture: boolean;
}

export interface EdgePadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export type AttributionPosition = Partial<Record<'top' | 'bottom' | 'start' | 'end', number>>;

export type MapType = 'standard' | 'satellite';

export interface MapSettings {
  /** Language of place names on the built-in map, which is shown without tiles. */
  language: 'ar' | 'en';
  /** Font of place names. */
  fontFamily?: string;
  /** URL template of the map tiles, with {z}, {x}, and {y}. Without tiles, the built-in map is shown. */
  streetTiles?: string;
  satelliteTiles?: string;
  /** Attribution text for the map tiles. */
  tilesAttribution?: string;
}

export interface MapViewHandle {
  animateToRegion(region: Region, duration?: number): void;
  fitToCoordinates(points: LatLng[], options?: { edgePadding?: EdgePadding; animated?: boolean }): void;
  /** Keeps the center of the map between these corners. */
  setMapBoundaries(northEast: LatLng, southWest: LatLng): void;
  /** Returns the region that the map shows, or null before the map has rendered. */
  getRegion(): Region | null;
}

export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  initialRegion: Region;
  /**
   * The map moves when this region changes. You can store the region from `onRegionChangeComplete` and pass
   * it back here: this doesn't move the map.
   */
  region?: Region;
  mapType?: MapType;
  /**
   * Edges of the map that other views cover. The map's center and region refer to the uncovered part. The
   * padding and the zoom levels must not change while the map is mounted.
   */
  mapPadding?: EdgePadding;
  /** Moves the attribution if its default corner is covered, because the attribution must stay visible. */
  attributionPosition?: AttributionPosition;
  minZoomLevel?: number;
  maxZoomLevel?: number;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  rotateEnabled?: boolean;
  pitchEnabled?: boolean;
  /** Set this for a map inside a scrolling screen. The mouse wheel then scrolls the screen, not the map. */
  isInScrollView?: boolean;
  showsUserLocation?: boolean;
  /** Set this if `CaptureArea` captures the map. In browsers, it makes the map slower. */
  capturable?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  onMapReady?: () => void;
  /** Called for taps on the map, but not for taps on markers that have their own `onPress`. */
  onPress?: (coordinate: LatLng) => void;
  onRegionChangeStart?: (region: Region, details: RegionDetails) => void;
  onRegionChange?: (region: Region, details: RegionDetails) => void;
  onRegionChangeComplete?: (region: Region, details: RegionDetails) => void;
  /** Called while a finger, or the mouse with a pressed button, moves over the map. */
  onTouchMove?: () => void;
  onTouchEnd?: () => void;
  children?: ReactNode;
}

export interface MarkerProps {
  /** Identifies the marker. The id must not change while the marker is mounted. */
  id?: string | number;
  coordinate: LatLng;
  /** The point of the marker's content that is placed at `coordinate`. */
  anchor?: 'bottom' | 'center';
  zIndex?: number;
  /** Set this for the name of a place, which belongs to the map itself. Screen readers skip it. */
  isPlaceName?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

/** Style of the shapes on the map. Shapes are always rendered below markers. */
interface ShapeStyle {
  fillColor?: string;
  strokeColor?: string;
  strokeWidth?: number;
}

export interface PolygonProps extends ShapeStyle {
  coordinates: LatLng[];
}

export interface CircleProps extends ShapeStyle {
  center: LatLng;
  /** In meters. */
  radius: number;
}
