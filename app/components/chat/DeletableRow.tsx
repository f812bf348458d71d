import Trash2 from 'lucide-react-native/icons/trash-2';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { deleteChat, type Msg, refetchChats } from '@/app/api/chat';
import { queryClient } from '@/app/core/queryClient';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, showDialog } from '@/ui-kit';
import { useSubmit } from '../useSubmit';

const WIDTH = 72;

/** Pulled aside it shows the button that deletes the conversation. */
export function DeletableRow({ message: { msg_id, name }, children }: { message: Msg; children: ReactNode }) {
  const [width, setWidth] = useState(getSize(360).width);
  const { submit: remove } = useSubmit(['deleteChat', msg_id], async () => {
    await deleteChat({ msg_id });
    // Its unread messages are gone with it.
    queryClient.invalidateQueries({ queryKey: ['fetchMsgs'] });
    await refetchChats();
  });

  const ask = () =>
    showDialog({
      title: strings('warning'),
      message: strings('delete_message_confirm', { name: name ?? '' }),
      buttons: {
        negative: { text: strings('delete_message'), onPress: remove },
        neutral: { text: strings('cancel') },
      },
      cancelable: true,
    });

  return (
    <ScrollView
      horizontal
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={{ width }}>{children}</View>
      <View role="group" aria-label={name ?? undefined} style={styles.button}>
        <BaseTarvikPressable
          accessibilityRole="button"
          accessibilityLabel={strings('delete_message')}
          onPress={ask}
          containerStyle={styles.whole}
          style={styles.icon}
        >
          <Trash2 size={22} color={colors.WHITE} />
        </BaseTarvikPressable>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  button: { width: WIDTH, height: '100%', backgroundColor: colors.RED },
  whole: { flex: 1 },
  icon: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
