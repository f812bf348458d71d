import { startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bottomTabsSize } from '@/app/components';
import { currentScreen, navigationRef, useHardwareBackHandler } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { exitApp } from '@/platform/back';
import { colors, showDialog, TarvikText } from '@/ui-kit';
import { CustomCallout } from './callouts/CustomCallout';
import { MapIcons } from './MapIcons';
import { MapView } from './MapView';

function confirmExit() {
  // Ask only if the back button would exit the app, because the map is the only open screen. A link can also
  // open the map on top of other screens. Then the back button returns to these screens.
  if (currentScreen() !== 'MapScreen' || navigationRef.canGoBack()) return false;
  showDialog({
    title: strings('exit_app'),
    message: strings('exit_app_message'),
    cancelable: false,
    buttons: {
      neutral: { text: strings('no') },
      positive: { text: strings('yes'), onPress: exitApp },
    },
  });
  return true;
}

const attributionPosition = { bottom: bottomTabsSize.height, end: 4 };

export function MapScreen() {
  useHardwareBackHandler(confirmExit);
  // Renders the controls in a transition, so that the prices on the map appear first.
  const [hasControls, setHasControls] = useState(false);
  useEffect(() => startTransition(() => setHasControls(true)), []);
  return (
    <View style={styles.screen}>
      <TarvikText isHeading containerStyle={styles.title}>
        {strings('map')}
      </TarvikText>
      <MapView mapStyle={styles.map} attributionPosition={attributionPosition} />
      <CustomCallout />
      {hasControls && <MapIcons />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.GRAY_01 },
  // Invisible title that screen readers read when the user returns to the map. Android's screen reader would
  // skip a title with opacity 0.
  title: { position: 'absolute', opacity: 0.01 },
  // Makes the map slightly shorter than the controls. Screen readers on Android start with the taller view,
  // so users hear the controls before fifty markers. The bottom bar covers the gap.
  map: { bottom: 1 },
});
