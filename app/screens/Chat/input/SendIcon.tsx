import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import { StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/platform/layout';
import type { IconDrawing } from '@/ui-kit';

/** Points where the text goes. */
export const SendIcon: IconDrawing = ({ width, height, color }) => (
  <View style={isRightToLeft() && styles.mirrored}>
    <SendHorizontal width={width} height={height} color={color} />
  </View>
);

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
