import { StyleSheet, View } from 'react-native';
import { CenteredMarker } from '@/app/components/map';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { MapView } from '@/app/screens/Map';
import { updateAllowThirdParty, updateIsPhotoOnly } from '@/app/state';
import { strings } from '@/app/texts';
import { noPadding } from '@/platform/map';
import { useAppWindowSize } from '@/platform/window';
import { border, colors, rounded, spacing, TarvikSwitch, TarvikText } from '@/ui-kit';
import { NewOrderStep } from './NewOrderStep';

export function NewOrderSelectLocation() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const isPhotoOnly = useAppSelector((state) => state.filter.isPhotoOnly);
  const { height } = useAppWindowSize();
  const allowThirdParty = useAppSelector((state) => state.filter.allowThirdParty);

  return (
    <NewOrderStep
      step={2}
      // Without `frameLayout`, the content would be inside a scroll view, and dragging the map would scroll
      // the page.
      frameLayout
      contentContainerStyle={styles.content}
      onNext={() => navigate('NewOrderAddDescription')}
    >
      <TarvikText type="subtitle-3">{strings('choose_location')}</TarvikText>
      <View style={[styles.map, { height: height / 2 }]}>
        <MapView showMarkers={false} padding={noPadding} />
        <CenteredMarker />
      </View>
      <TarvikSwitch
        title={strings('only_include_ads_with_image')}
        value={isPhotoOnly}
        onValueChange={() => dispatch(updateIsPhotoOnly({ isPhotoOnly: !isPhotoOnly }))}
      />
      <TarvikSwitch
        title={strings('allow_third_party')}
        value={allowThirdParty}
        onValueChange={() => dispatch(updateAllowThirdParty({ allowThirdParty: !allowThirdParty }))}
      />
    </NewOrderStep>
  );
}

const styles = StyleSheet.create({
  content: { ...spacing.p4, gap: 12 },
  map: {
    // Lets the map shrink if the switches need more space.
    flexShrink: 1,
    overflow: 'hidden',
    ...border.md,
    ...rounded.sm,
    borderColor: colors.GRAY_02,
  },
});
