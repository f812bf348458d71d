import type { ReactNode, Ref } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

export interface LatLng {
  latitude: number;
  longitude: number;
}

/** The part of the earth that lies in the map's view, less the map's padding. */
export interface Region extends LatLng {
  latitudeDelta: number;
  longitudeDelta: number;
  /** Levels as map services count them: the whole earth is 256 wide at 0. Reported, never read. */
  zoom?: number;
}

export interface RegionDetails {
  /** True when the user moved the map, false when the client or a new size of the view did. */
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

/** A name written on the ground, such as a district's. */
export interface MapLabel extends LatLng {
  title: string;
  /** The zoom level from which it shows; 12 when not given. */
  minZoomLevel?: number;
}

export interface MapSettings {
  /** Language of the names on the default look. */
  language: 'ar' | 'en';
  /** Loaded font in which the browser writes them. */
  fontFamily?: string;
  /** Addresses of picture tiles with {z}, {x} and {y}; without one the default look serves. */
  streetTiles?: string;
  satelliteTiles?: string;
  /** Whom to credit for these tiles. */
  tilesAttribution?: string;
}

export interface MapViewHandle {
  animateToRegion(region: Region, duration?: number): void;
  fitToCoordinates(points: LatLng[], options?: { edgePadding?: EdgePadding; animated?: boolean }): void;
  /** Keeps the centre of the view between these corners. */
  setMapBoundaries(northEast: LatLng, southWest: LatLng): void;
  /** What the map shows now; null before it is drawn. */
  getRegion(): Region | null;
}

export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  initialRegion: Region;
  /** The map follows it whenever its values change to something that the map itself did not report. */
  region?: Region;
  mapType?: MapType;
  /** Edges covered by something: centre and region are those of the free part. */
  mapPadding?: EdgePadding;
  labels?: MapLabel[];
  /** For a map whose lower end corner is covered: the attribution must stay visible. */
  attributionPosition?: AttributionPosition;
  minZoomLevel?: number;
  maxZoomLevel?: number;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  rotateEnabled?: boolean;
  pitchEnabled?: boolean;
  /** Lies in a page that scrolls: there the wheel moves the page, not the map. */
  isInPage?: boolean;
  showsUserLocation?: boolean;
  /** Set it where the drawn map is to be captured as an image; it costs some speed. */
  capturable?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  onMapReady?: () => void;
  /** A tap on the ground; never one on a marker that can be pressed. */
  onPress?: (coordinate: LatLng) => void;
  onLongPress?: (coordinate: LatLng) => void;
  onRegionChangeStart?: (region: Region, details: RegionDetails) => void;
  onRegionChange?: (region: Region, details: RegionDetails) => void;
  onRegionChangeComplete?: (region: Region, details: RegionDetails) => void;
  /** A finger, or a pressed mouse, moves over the map. */
  onTouchMove?: () => void;
  onTouchEnd?: () => void;
  children?: ReactNode;
}

export interface MarkerProps {
  /** Names the marker for the map; it must stay the same while the marker lives. */
  id?: string | number;
  coordinate: LatLng;
  /** The point of the children that stands on the coordinate. */
  anchor?: 'bottom' | 'center';
  zIndex?: number;
  onPress?: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

// Shapes lie under all markers.
interface ShapeProps {
  strokeColor?: string;
  strokeWidth?: number;
}

export interface PolygonProps extends ShapeProps {
  coordinates: LatLng[];
  fillColor?: string;
}

export interface PolylineProps extends ShapeProps {
  coordinates: LatLng[];
}

export interface CircleProps extends ShapeProps {
  center: LatLng;
  /** In metres. */
  radius: number;
  fillColor?: string;
}
