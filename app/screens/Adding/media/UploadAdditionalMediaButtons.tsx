import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { ClickableIcon, colors } from '@/ui-kit';
import { type MediaActions, mediaActions } from './mediaActions';

export function UploadAdditionalMediaButtons(actions: MediaActions) {
  return (
    <View style={styles.row}>
      {mediaActions.map(({ name, text, icon }) => (
        <ClickableIcon
          key={name}
          icon={icon}
          size={35}
          color={colors.GRAY_05}
          strokeWidth={1.5}
          onPress={actions[name]}
          accessibilityLabel={strings(text)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
