import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseMapView, MapMarker } from '@/app/components/map';
import { hasPlace } from '@/app/core/helpers';
import { getReadablePrice } from '@/app/domain';
import { ProjectMarker } from '@/app/screens/Map';
import type { MapViewHandle } from '@/platform/map';
import { Dimensions } from '@/ui-kit';
import type { DeveloperProject } from '../operations';
import { titleOf } from '../projectTexts';

// The marker stands on its place: the view lies a little south of it.
const SOUTH = 0.015;
const SPAN = 0.06;
// A marker reaches above its place and to both sides of it: at the edge its prices would be cut off.
const edgePadding = { top: 55, right: 68, bottom: 30, left: 68 };
const SETTLED = 50;

/** All of them at once; a project without a known place is not on it. */
export function ProjectsMap({ projects }: { projects: DeveloperProject[] }) {
  const map = useRef<MapViewHandle>(null);
  const placed = projects.filter(hasPlace);
  const [first] = placed;

  const latest = useRef(placed);
  latest.current = placed;
  const fit = useCallback(() => {
    const points = latest.current.map(({ location }) => ({
      latitude: location.lat,
      longitude: location.lng,
    }));
    if (points.length) map.current?.fitToCoordinates(points, { animated: false, edgePadding });
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: further projects widen the view
  useEffect(() => {
    const timer = setTimeout(fit, SETTLED);
    return () => clearTimeout(timer);
  }, [projects, fit]);

  if (!first) return null;
  return (
    <View style={styles.box}>
      <BaseMapView
        ref={map}
        initialRegion={{
          latitude: first.location.lat - SOUTH,
          longitude: first.location.lng,
          latitudeDelta: SPAN,
          longitudeDelta: SPAN,
        }}
        isInPage
        scrollEnabled={false}
        rotateEnabled={false}
        pitchEnabled={false}
        onMapReady={fit}
        style={StyleSheet.absoluteFill}
      >
        {placed.map((project) => (
          <MapMarker
            key={`marker-${project.id}`}
            id={`marker-${project.id}`}
            marker={project}
            accessibilityLabel={titleOf(project)}
          >
            <ProjectMarker
              project={project}
              text={[project.price_from, project.price_to].filter(Boolean).map(getReadablePrice).join(' - ')}
            />
          </MapMarker>
        ))}
      </BaseMapView>
    </View>
  );
}

const styles = StyleSheet.create({ box: { height: Dimensions.deviceWidth } });
