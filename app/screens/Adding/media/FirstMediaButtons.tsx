import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { type MediaActions, mediaActions } from './mediaActions';
import { WideButton } from './WideButton';

/** Shows the buttons for adding photos and videos, while the draft has none. */
export function FirstMediaButtons(actions: MediaActions) {
  return (
    <View style={styles.list}>
      <TarvikText type="subtitle-2" isHeading>
        {strings('add_photos_or_video')}
      </TarvikText>
      <TarvikText color={colors.GRAY_05} customStyle={styles.hint}>
        {strings('upload_video_higher_pr_promotion')}
      </TarvikText>
      {mediaActions.map(({ name, ...look }) => (
        <WideButton key={name} {...look} onPress={actions[name]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 }, hint: { marginBottom: 8 } });
