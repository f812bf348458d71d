import { memo, startTransition, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bottomTabsSize } from '@/app/components';
import { currentScreen, navigationRef, useHardwareBackHandler } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { exitApp } from '@/platform/back';
import { colors, showDialog, TarvikText } from '@/ui-kit';
import { CustomCallout } from './callouts/CustomCallout';
import { MapIcons } from './MapIcons';
import { MapView } from './MapView';

function askToLeave() {
  // A link opens the map above what the user was at.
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

export const MapScreen = memo(function MapScreen() {
  useHardwareBackHandler(useCallback(askToLeave, []));
  // The prices come first: the controls are built bit by bit and give way to them.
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
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.GRAY_01 },
  // Heard only: whoever comes back to the map stands on it. With no opacity at all Android is silent.
  title: { position: 'absolute', opacity: 0.01 },
  // Of two views in one place Android reads out the taller one first: the controls, not fifty
  // markers. The line that is missing lies under the bottom bar.
  map: { bottom: 1 },
});
