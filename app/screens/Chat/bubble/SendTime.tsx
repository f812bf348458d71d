import { StyleSheet } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { useAppSelector } from '@/app/core/store';
import { formatTime } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';

export function SendTime({ message: { sender_id, send_time } }: { message: Thread }) {
  const isOwn = useAppSelector((state) => state.auth.user?.user_id === sender_id);
  return (
    <TarvikText type="caption-1" color={isOwn ? colors.GRAY_05 : colors.PRIMARY_07} customStyle={styles.time}>
      {formatTime(send_time)}
    </TarvikText>
  );
}

const styles = StyleSheet.create({ time: { fontSize: 10 } });
