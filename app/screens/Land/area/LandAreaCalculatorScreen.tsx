import Eraser from 'lucide-react-native/icons/eraser';
import MapPinPlus from 'lucide-react-native/icons/map-pin-plus';
import Plus from 'lucide-react-native/icons/plus';
import Undo2 from 'lucide-react-native/icons/undo-2';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { CenteredMarker } from '@/app/components/map';
import type { MapRegion } from '@/app/core/config';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { CaptureArea, type CaptureAreaHandle } from '@/platform/capture';
import type { LatLng } from '@/platform/map';
import { BaseTarvikPressable, colors, getSize, rounded, TarvikButton, TarvikText } from '@/ui-kit';
import { Header } from './Header';
import { LandAreaMap } from './LandAreaMap';
import { formatPolygonArea, isSamePoints } from './measures';

/** Measures the area of land. The user moves the map until a corner is under the pin, then adds the point. */
export function LandAreaCalculatorScreen() {
  const captureArea = useRef<CaptureAreaHandle>(null);
  const [initialRegion] = useState(() => appStore.getState().filter.region);
  const region = useRef<MapRegion | null>(initialRegion);
  const [coordinates, setCoordinates] = useState<LatLng[]>([]);
  const area = coordinates.length > 2 ? formatPolygonArea(coordinates) : '';

  function onAddPoint() {
    if (!region.current) return;
    const { latitude, longitude } = region.current;
    const point = { latitude, longitude };
    setCoordinates((points) => {
      const last = points.at(-1);
      return last && isSamePoints(last, point) ? points : [...points, point];
    });
  }
  const onUndo = () => setCoordinates((points) => points.slice(0, -1));
  const onClear = () => setCoordinates([]);

  const button = { color: 'secondary', iconSize: 20, containerStyle: styles.half } as const;
  return (
    <AppLayout customHeader={<Header captureArea={captureArea} />}>
      <View style={styles.page}>
        <CaptureArea ref={captureArea} style={styles.page}>
          <LandAreaMap
            initialRegion={initialRegion}
            points={coordinates}
            onMoved={(newRegion) => {
              region.current = newRegion;
            }}
          />
          <CenteredMarker color="WHITE" />
        </CaptureArea>
        <BaseTarvikPressable
          containerStyle={styles.add}
          style={styles.icon}
          accessibilityRole="button"
          accessibilityLabel={strings('add_point')}
          onPress={onAddPoint}
        >
          <Plus size={20} color={colors.BLUE_05} />
        </BaseTarvikPressable>
        {area ? (
          <View style={styles.banner} pointerEvents="none">
            <TarvikText fontWeight="medium" color={colors.WHITE}>
              {`${strings('total_area')}: ${area} م²`}
            </TarvikText>
          </View>
        ) : null}
        <View style={styles.buttons} pointerEvents="box-none">
          <TarvikButton title={strings('add_point')} icon={MapPinPlus} onPress={onAddPoint} />
          <View style={styles.row}>
            <TarvikButton {...button} title={strings('undo')} icon={Undo2} onPress={onUndo} />
            <TarvikButton {...button} title={strings('clear')} icon={Eraser} onPress={onClear} />
          </View>
        </View>
      </View>
    </AppLayout>
  );
}

const addSize = getSize(32, 32);

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The add button is at the screen edge, level with the pin. Next to the pin, it would block map gestures.
  add: {
    ...addSize,
    position: 'absolute',
    top: '50%',
    marginTop: -addSize.height / 2,
    end: 16,
    borderRadius: addSize.width / 2,
    backgroundColor: colors.WHITE,
  },
  icon: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  banner: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: `${colors.GRAY_09}88`,
    ...rounded.sm,
  },
  buttons: { position: 'absolute', bottom: 24, start: 16, end: 16, gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
