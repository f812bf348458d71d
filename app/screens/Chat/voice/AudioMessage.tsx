import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { useAppSelector } from '@/app/core/store';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, SliderTrack, TarvikText } from '@/ui-kit';
import { SendTime } from '../bubble/SendTime';
import { useSound } from './useSound';

const ownColors = {
  icon: colors.WHITE,
  button: colors.PRIMARY_05,
  track: { filled: colors.PRIMARY_05, rest: colors.GRAY_05 },
  time: colors.GRAY_05,
};
const otherColors = {
  icon: colors.PRIMARY_05,
  button: colors.WHITE,
  track: { filled: colors.WHITE, rest: colors.WHITE },
  time: colors.PRIMARY_07,
};

export const AudioMessage = memo(({ message }: { message: Thread }) => {
  const isOwn = useAppSelector((state) => state.auth.user?.user_id === message.sender_id);
  const palette = isOwn ? ownColors : otherColors;
  const sound = useSound(message.payload ?? '');
  const isPlaying = sound.playState === 'playing';
  const [draggedTime, setDraggedTime] = useState<number>();
  const Icon = isPlaying ? Pause : Play;

  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <BaseTarvikPressable
          accessibilityRole="button"
          accessibilityLabel={strings(isPlaying ? 'pause' : 'play')}
          onPress={isPlaying ? sound.pause : sound.play}
          containerStyle={[styles.button, { backgroundColor: palette.button }]}
          style={styles.icon}
        >
          <Icon size={12} color={palette.icon} fill={palette.icon} />
        </BaseTarvikPressable>
        <View style={styles.track}>
          <SliderTrack
            label={strings('voice_message')}
            value={draggedTime ?? sound.currentTime}
            min={0}
            max={sound.duration || 1}
            step={0.1}
            tint={palette.track}
            onSlidingStart={() => {
              setDraggedTime(sound.currentTime);
              if (isPlaying) sound.pause();
            }}
            onChange={setDraggedTime}
            onSlidingComplete={(time) => {
              sound.setTime(time);
              setDraggedTime(undefined);
            }}
          />
        </View>
      </View>
      <View style={styles.times}>
        <TarvikText type="caption-1" color={palette.time} customStyle={styles.length}>
          {sound.formattedCurrentTime}
        </TarvikText>
        <SendTime message={message} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { width: getSize(190).width, maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: { width: 34, height: 34, borderRadius: 17 },
  icon: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  track: { flex: 1 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  length: { fontSize: 10 },
});
