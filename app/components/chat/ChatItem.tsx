import CheckCheck from 'lucide-react-native/icons/check-check';
import { StyleSheet, View } from 'react-native';
import type { Msg } from '@/app/api/chat';
import { truncateText } from '@/app/domain';
import { formatDateTime, strings } from '@/app/texts';
import { BaseTarvikPressable, colors, TarvikText } from '@/ui-kit';
import { UserImage } from '../user';
import { SwipeToDeleteChat } from './SwipeToDeleteChat';
import { useOpenConversation } from './useOpenConversation';

const oneLine = (text: string) => text.replace(/\r?\n\t?|\r\t?/g, ' ');
// Gives the message its own text direction. In Arabic, Android would otherwise reverse the groups of a phone
// number.
const isolate = (text: string) => `\u2068${text}\u2069`;

interface ChatItemProps {
  message: Msg;
  showDelete?: boolean;
}

/** Shows one conversation in the list of chats. */
export function ChatItem({ message, showDelete = true }: ChatItemProps) {
  const open = useOpenConversation();
  const { name, img, last_update, content, new_msgs, read } = message;
  const isNew = Boolean(new_msgs);

  const row = (
    <BaseTarvikPressable accessibilityRole="button" onPress={() => open(message)} style={styles.row}>
      <UserImage user={{ img }} size={50} />
      <View style={styles.texts}>
        <View style={[styles.line, styles.heading]}>
          <TarvikText
            type="body-1"
            fontWeight="medium"
            color={colors.PRIMARY}
            numberOfLines={1}
            adjustsFontSizeToFit={false}
            containerStyle={styles.person}
          >
            {name}
          </TarvikText>
          <TarvikText type="caption-1" color={colors.GRAY_05} containerStyle={styles.time}>
            {last_update ? formatDateTime(last_update) : ''}
          </TarvikText>
        </View>
        <View style={styles.line}>
          <TarvikText
            type="body-2"
            fontWeight={isNew ? 'regular' : 'light'}
            numberOfLines={1}
            adjustsFontSizeToFit={false}
            containerStyle={styles.content}
          >
            {isolate(truncateText(oneLine(content ?? ''), 35))}
          </TarvikText>
          {isNew && (
            <View accessibilityLabel={strings('unread_messages', { count: new_msgs })} style={styles.count}>
              <TarvikText type="caption-1" color={colors.WHITE}>
                {new_msgs}
              </TarvikText>
            </View>
          )}
          {read && (
            <View collapsable={false} accessibilityLabel={strings('read_message')}>
              <CheckCheck size={16} color={colors.PRIMARY_05} />
            </View>
          )}
        </View>
      </View>
    </BaseTarvikPressable>
  );
  return showDelete ? <SwipeToDeleteChat message={message}>{row}</SwipeToDeleteChat> : row;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // If the name is long, the time moves to the next line.
  heading: { flexWrap: 'wrap', rowGap: 0 },
  person: { flexGrow: 1, flexShrink: 1 },
  // Without `minWidth`, a long text pushes the number of unread messages off the screen in browsers.
  content: { flex: 1, minWidth: 0 },
  // The name and the time must both be able to shrink. Otherwise Yoga never moves the time to the next line.
  time: { flexShrink: 1 },
  count: {
    minWidth: 20,
    minHeight: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.PRIMARY_05,
  },
});
