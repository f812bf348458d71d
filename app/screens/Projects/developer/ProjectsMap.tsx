import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseMapView, MapMarker } from '@/app/components/map';
import { hasLocation } from '@/app/core/helpers';
import { getReadablePrice } from '@/app/domain';
import { ProjectMarker } from '@/app/screens/Map';
import type { MapViewHandle } from '@/platform/map';
import { Dimensions } from '@/ui-kit';
import type { DeveloperProject } from '../operations';
import { getProjectTitle } from '../projectTexts';

// How far the map's initial center lies south of the first project, in degrees of latitude. Only used until
// the map moves to show all projects.
const CENTER_OFFSET = 0.015;
const MAP_SPAN = 0.06;
// Leaves room at the map's edges. Markers extend above and beside their location, so prices near an edge
// would otherwise be cut off.
const edgePadding = { top: 55, right: 68, bottom: 30, left: 68 };
const LAYOUT_TIME = 50;

/** Shows a developer's projects on a map. Projects without a location are left out. */
export function ProjectsMap({ projects }: { projects: DeveloperProject[] }) {
  const map = useRef<MapViewHandle>(null);
  const projectsWithLocation = projects.filter(hasLocation);
  const [first] = projectsWithLocation;

  function fitMapToProjects() {
    const points = projectsWithLocation.map(({ location }) => ({
      latitude: location.lat,
      longitude: location.lng,
    }));
    if (points.length) map.current?.fitToCoordinates(points, { animated: false, edgePadding });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: fits the map again when more projects are loaded
  useEffect(() => {
    const timer = setTimeout(fitMapToProjects, LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [projects]);

  if (!first) return null;
  return (
    <View style={styles.box}>
      <BaseMapView
        ref={map}
        initialRegion={{
          latitude: first.location.lat - CENTER_OFFSET,
          longitude: first.location.lng,
          latitudeDelta: MAP_SPAN,
          longitudeDelta: MAP_SPAN,
        }}
        isInScrollView
        scrollEnabled={false}
        rotateEnabled={false}
        pitchEnabled={false}
        onMapReady={fitMapToProjects}
        style={StyleSheet.absoluteFill}
      >
        {projectsWithLocation.map((project) => (
          <MapMarker
            key={`marker-${project.id}`}
            id={`marker-${project.id}`}
            marker={project}
            accessibilityLabel={getProjectTitle(project)}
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
