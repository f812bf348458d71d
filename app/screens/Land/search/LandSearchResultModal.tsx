import MapPinned from 'lucide-react-native/icons/map-pinned';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import Share2 from 'lucide-react-native/icons/share-2';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelValueRow, useShareScreenshot } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import type { CaptureAreaHandle } from '@/platform/capture';
import { BottomDrawer, colors, rounded, TarvikButton, TarvikText } from '@/ui-kit';
import type { GisParcel } from './parcelShapes';

interface LandSearchResultModalProps {
  visible: boolean;
  data?: GisParcel | null;
  onOpenInMaps: () => void;
  onReset: () => void;
  /** True while the nearby blocks are loading: a screenshot shared now would lack them. */
  isIncomplete: boolean;
  captureArea: RefObject<CaptureAreaHandle | null>;
}

const formatArea = (area: number | string) => (Number(area) ? `${Number(area).toFixed(2)}  م²` : '');

function Tile({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.tile}>
      <TarvikText type="subtitle-3" textAlign="center">
        {value}
      </TarvikText>
      <TarvikText type="body-3" color={colors.GRAY_05} textAlign="center">
        {label}
      </TarvikText>
    </View>
  );
}

function ParcelFacts({ parcel }: { parcel: GisParcel }) {
  const { lang } = appConfig;
  return (
    <>
      <View style={styles.tiles}>
        <Tile label={strings('plan_no')} value={parcel.plan} />
        <Tile label={strings('block')} value={parcel.block} />
        <Tile label={strings('parcel_no')} value={parcel.parcel} />
      </View>
      <View>
        <LabelValueRow label={strings('district')} value={parcel.district_name?.[lang]} />
        <LabelValueRow label={strings('type')} value={parcel.type?.[lang]} />
        <LabelValueRow label={strings('area')} value={formatArea(parcel.area)} />
      </View>
    </>
  );
}

/** Shows the result of a parcel search. Stays open until the user starts a new search. */
export function LandSearchResultModal(props: LandSearchResultModalProps) {
  const { visible, data, onOpenInMaps, onReset, isIncomplete, captureArea } = props;
  const { captureAndShareScreenshot, isSharing } = useShareScreenshot(captureArea);
  const button = {
    type: 'outline',
    color: 'secondary',
    iconSize: 20,
    containerStyle: styles.button,
  } as const;
  return (
    <BottomDrawer visible={visible} accessibilityLabel={strings('parcel_info')} containerStyle={styles.clear}>
      <View style={styles.content}>
        <TarvikText type="subtitle-2" textAlign="center">
          {strings('parcel_info')}
        </TarvikText>
        {data ? (
          <>
            <ParcelFacts parcel={data} />
            <View style={styles.buttons}>
              <TarvikButton
                {...button}
                title={strings('share')}
                icon={Share2}
                loading={isSharing || isIncomplete}
                onPress={captureAndShareScreenshot}
              />
              <TarvikButton
                {...button}
                title={strings('external_map')}
                icon={MapPinned}
                onPress={onOpenInMaps}
              />
            </View>
          </>
        ) : (
          <TarvikText textAlign="center" color={colors.GRAY_05}>
            {strings('no_enough_data_for_current_input')}
          </TarvikText>
        )}
        <TarvikButton type="outline" title={strings('search_again')} icon={RotateCcw} onPress={onReset} />
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  // A transparent backdrop keeps the parcel on the map visible.
  clear: { backgroundColor: 'transparent' },
  content: { padding: 16, paddingTop: 0, gap: 16 },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: { flex: 1, padding: 8, backgroundColor: colors.GRAY_01, ...rounded.sm },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
