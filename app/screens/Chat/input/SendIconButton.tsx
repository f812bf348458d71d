import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { ClickableIcon, colors, type IconComponent } from '@/ui-kit';

// Shows a send icon that points in the reading direction.
const SendIcon: IconComponent = ({ width, height, color }) => (
  <View style={isRightToLeft() && styles.mirrored}>
    <SendHorizontal width={width} height={height} color={color} />
  </View>
);

export const SendIconButton = ({ onPress }: { onPress: () => void }) => (
  <ClickableIcon
    icon={SendIcon}
    size={30}
    color={colors.PRIMARY}
    onPress={onPress}
    accessibilityLabel={strings('send')}
  />
);

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
