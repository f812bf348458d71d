import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout, BottomContainer, useSubmit } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { share } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { CaptureArea, type CaptureAreaHandle } from '@/platform/capture';
import { colors, Loader, TarvikButton } from '@/ui-kit';
import { CostTables } from './CostTables';
import { getBuildingCalculations } from './operations';

export function BuildingCostDetailsScreen() {
  const house = useAppRoute<'BuildingCostDetailsScreen'>().params;
  const { goBack } = useAppNavigation();
  const tables = useRef<CaptureAreaHandle>(null);
  const query = useQuery({
    queryKey: ['getBuildingCalculations', house],
    queryFn: async () => {
      const costs = await getBuildingCalculations(house);
      if (!costs) throw new Error('The response contains no costs');
      return costs;
    },
  });

  const sharing = useSubmit('shareBuildingCost', async () => {
    const url = await tables.current?.capture({ fileName: 'tarvik_building_calculations.png' });
    if (url) await share({ url, type: 'image/png' });
  });

  return (
    <AppLayout headerText={strings('building_cost')}>
      {query.data ? (
        <>
          <ScrollView>
            <CaptureArea ref={tables} style={styles.tables}>
              <CostTables house={house} costs={query.data} />
            </CaptureArea>
          </ScrollView>
          <BottomContainer style={styles.buttons}>
            <TarvikButton
              type="outline"
              color="secondary"
              title={strings('building_calculator_calculate_again')}
              onPress={() => goBack()}
              containerStyle={styles.button}
            />
            <TarvikButton
              title={strings('building_calculator_share')}
              loading={sharing.isPending}
              onPress={sharing.submit}
              containerStyle={styles.button}
            />
          </BottomContainer>
        </>
      ) : (
        <LoadingOrError request={toRequestState(query, 'page_not_loaded')} placeholder={<Loader overlay />} />
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  // The tables need their own background color: when the user shares them as a picture, the picture doesn't
  // include the screen behind them.
  tables: { padding: 16, gap: 20, backgroundColor: colors.WHITE },
  buttons: { gap: 12 },
  button: { flex: 1 },
});
