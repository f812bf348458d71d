import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { openUrl } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { closeGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { CaptureArea, type CaptureAreaHandle } from '@/platform/capture';
import { DistrictRatingIcon } from './DistrictRatingIcon';
import { LandSearchForm } from './LandSearchForm';
import { LandSearchMap } from './LandSearchMap';
import { LandSearchResultModal } from './LandSearchResultModal';
import { getParcelCenter, getRegionAroundParcel } from './parcelShapes';
import { useParcelSearch } from './useParcelSearch';
import { useRegionSharedWithMainMap } from './useRegionSharedWithMainMap';

/**
 * Finds a parcel by its plan and parcel numbers, and shows its side lengths and the nearby blocks on a map.
 */
export function LandSearchScreen() {
  const { planNumber = '', parcelNumber = '' } = useAppRoute<'LandSearchScreen'>().params ?? {};
  const dispatch = useAppDispatch();
  const captureArea = useRef<CaptureAreaHandle>(null);
  const { region, moveTo, onRegionChangeComplete } = useRegionSharedWithMainMap();
  const { numbers, setNumbers, parcel, isResultShown, ...search } = useParcelSearch(
    { plan: String(planNumber), parcel: String(parcelNumber) },
    (center) => moveTo(getRegionAroundParcel(center)),
  );

  function openInMaps() {
    const center = parcel && getParcelCenter(parcel);
    if (center) openUrl(`geo:0,0?q=${center.latitude},${center.longitude}`);
  }

  return (
    <AppLayout headerText={strings('parcel_plan_search')}>
      <View style={styles.content}>
        <CaptureArea ref={captureArea} style={styles.content}>
          <LandSearchMap
            region={region ?? undefined}
            parcel={parcel}
            blocks={search.blocks}
            onPress={() => dispatch(closeGlobalModal())}
            onRegionChangeComplete={onRegionChangeComplete}
          />
        </CaptureArea>
        <DistrictRatingIcon />
        {!isResultShown && (
          <LandSearchForm
            planNumber={numbers.plan}
            setPlanNumber={(plan) => setNumbers((previous) => ({ ...previous, plan }))}
            parcelNumber={numbers.parcel}
            setParcelNumber={(number) => setNumbers((previous) => ({ ...previous, parcel: number }))}
            loading={search.isSearching}
            onPress={search.search}
            error={search.error}
          />
        )}
      </View>
      <LandSearchResultModal
        visible={isResultShown && region !== null}
        data={parcel}
        onOpenInMaps={openInMaps}
        onReset={search.reset}
        isIncomplete={search.isFindingBlocks}
        captureArea={captureArea}
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
