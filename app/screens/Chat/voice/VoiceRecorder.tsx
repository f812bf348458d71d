import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useIsScreenCovered } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { convertSecondsToMMSS, strings } from '@/app/texts';
import { ClickableIcon, colors, getSize, rounded, TarvikText, useNativeDriver } from '@/ui-kit';
import { SendIconButton } from '../input/SendIconButton';
import { useSendMessage } from '../messaging/useSendMessage';
import { discardRecording, useVoiceRecorder } from './useVoiceRecorder';

function BlinkingDot() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: 600, useNativeDriver });
    const blinking = Animated.loop(Animated.sequence([fade(0.6), fade(1)]));
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.View style={[styles.dot, { opacity }]} />;
}

/** Replaces the text input while a voice note is being recorded. */
export function VoiceRecorder() {
  const duration = useAppSelector((state) => state.chat.recodingDuration);
  const isCovered = useIsScreenCovered();
  const { stopRecording } = useVoiceRecorder();
  const { sendVoiceMessage } = useSendMessage();

  useEffect(() => {
    if (isCovered) stopRecording();
  }, [isCovered, stopRecording]);
  useEffect(
    () => () => {
      discardRecording();
    },
    [],
  );

  async function send() {
    const file = await stopRecording();
    if (file) await sendVoiceMessage(file);
  }

  return (
    <View style={styles.row}>
      <BlinkingDot />
      <TarvikText containerStyle={styles.length}>{convertSecondsToMMSS(duration)}</TarvikText>
      <ClickableIcon
        icon={X}
        size={30}
        color={colors.GRAY_05}
        onPress={() => stopRecording()}
        accessibilityLabel={strings('cancel')}
      />
      <SendIconButton onPress={send} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  dot: { ...getSize(6, 6), ...rounded.circle, backgroundColor: colors.RED },
  length: { flex: 1 },
});
