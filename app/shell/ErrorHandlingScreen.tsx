import { StatusBar, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { strings } from '@/app/texts';
import { restartApp } from '@/platform/restart';
import { bg, colors, getSize, TarvikButton, TarvikText } from '@/ui-kit';

const illustration = getSize(72, 72);

/** Shown after a crash. Must not use the Redux store, the query cache, or navigation, which may be broken. */
export function ErrorHandlingScreen() {
  return (
    <View style={[styles.screen, bg.green_5]}>
      <StatusBar translucent backgroundColor={colors.PRIMARY} />
      <Svg width={illustration.width} height={illustration.height} viewBox="0 0 72 72" fill="none">
        <Path
          d="M12 34 36 14l24 20v24a4 4 0 0 1-4 4H16a4 4 0 0 1-4-4V34Z M26 44l20 0 M30 34v.5 M42 34v.5"
          stroke={colors.WHITE}
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
      <TarvikText type="subtitle-1" color={colors.WHITE} textAlign="center">
        {strings('error_sorry')}
      </TarvikText>
      <TarvikText color={colors.WHITE} textAlign="center">
        {strings('error_reported_in_progress')}
      </TarvikText>
      <View style={styles.button}>
        <TarvikButton title={strings('continue')} color="white" onPress={restartApp} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 16, paddingTop: 120, paddingHorizontal: 24, alignItems: 'center' },
  button: { width: '75%' },
});
