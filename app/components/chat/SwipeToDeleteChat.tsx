import Trash2 from 'lucide-react-native/icons/trash-2';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { deleteChat, type Msg, refetchChats } from '@/app/api/chat';
import { queryClient } from '@/app/core/queryClient';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, showDialog } from '@/ui-kit';
import { useSubmit } from '../useSubmit';

const BUTTON_WIDTH = 72;

/** Shows a chat row that the user can swipe to reveal a delete button. */
export function SwipeToDeleteChat({
  message: { msg_id, name },
  children,
}: {
  message: Msg;
  children: ReactNode;
}) {
  const [width, setWidth] = useState(getSize(360).width);
  const { submit: deleteConversation } = useSubmit(['deleteChat', msg_id], async () => {
    await deleteChat({ msg_id });
    // Update the number of unread messages, because the deleted conversation may have contained some.
    queryClient.invalidateQueries({ queryKey: ['fetchMsgs'] });
    await refetchChats();
  });

  const confirmDeletion = () =>
    showDialog({
      title: strings('warning'),
      message: strings('delete_message_confirm', { name: name ?? '' }),
      buttons: {
        negative: { text: strings('delete_message'), onPress: deleteConversation },
        neutral: { text: strings('cancel') },
      },
      cancelable: true,
    });

  return (
    <ScrollView
      horizontal
      pagingEnabled
      // Browsers stop at each child. On Android, a page is as wide as the view, so the row would never stay
      // open in English, and never close in Arabic.
      snapToOffsets={[0, BUTTON_WIDTH]}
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
          onPress={confirmDeletion}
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
  button: { width: BUTTON_WIDTH, height: '100%', backgroundColor: colors.RED },
  whole: { flex: 1 },
  icon: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
