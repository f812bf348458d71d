import MessageCircleReply from 'lucide-react-native/icons/message-circle-reply';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserImage } from '@/app/components/user';
import { fromToNow, strings } from '@/app/texts';
import {
  ClickableIcon,
  colors,
  Loader,
  rounded,
  showDialog,
  spacing,
  TarvikButton,
  TarvikText,
} from '@/ui-kit';
import { CommentInput } from './CommentInput';
import type { ListingComment } from './operations';
import { useCommentMutation } from './useCommentMutation';

interface AuthorProps {
  img: string | null;
  name: string | null;
  time: number | null;
  children?: ReactNode;
}

function Author({ img, name, time, children }: AuthorProps) {
  return (
    <View style={styles.writer}>
      <UserImage user={{ img }} size={32} />
      <View style={styles.name}>
        <TarvikText type="body-3" fontWeight="bold" numberOfLines={1} adjustsFontSizeToFit={false}>
          {name}
        </TarvikText>
        <TarvikText type="caption-1" color={colors.GRAY_05}>
          {time ? fromToNow(time) : ''}
        </TarvikText>
      </View>
      {children}
    </View>
  );
}

interface ItemProps {
  initialComment: ListingComment;
  userId: number;
  isListingOwner: boolean;
  isIamVerified: boolean;
}

export const ListingCommentItem = memo(function ListingCommentItem({ isIamVerified, ...options }: ItemProps) {
  const item = useCommentMutation(options);
  const { comment } = item;
  const [isAnswerOpen, setIsAnswerOpen] = useState(false);
  const canAnswer = options.isListingOwner && isIamVerified;

  const confirmDeletion = () =>
    showDialog({
      title: strings('want_to_delete_question'),
      buttons: {
        negative: { text: strings('delete'), onPress: item.deleteComment },
        neutral: { text: strings('undo') },
      },
    });

  const sendAnswer = (text: string, onSent: () => void) =>
    item.addAnswer(text.trim(), () => {
      onSent();
      setIsAnswerOpen(false);
    });

  return (
    <View style={styles.question}>
      <Author img={comment.commenter_img} name={comment.commenter_name} time={comment.created_at}>
        {canAnswer && (
          <TarvikButton
            type="outline"
            title={strings('add_answer')}
            icon={MessageCircleReply}
            iconSize={18}
            loading={item.addAnswerLoading}
            onPress={() => setIsAnswerOpen(!isAnswerOpen)}
            containerStyle={styles.answerButton}
          />
        )}
        {item.canMutateComment() && (
          <ClickableIcon
            icon={Trash2}
            size={24}
            color={colors.RED}
            onPress={confirmDeletion}
            accessibilityLabel={strings('delete')}
          />
        )}
      </Author>
      {item.deleteCommentLoading ? <Loader /> : <TarvikText type="body-2">{comment.comment}</TarvikText>}
      {canAnswer && (
        <View style={(!isAnswerOpen || item.addAnswerLoading) && styles.hidden}>
          <CommentInput
            key={comment.answer}
            initialText={comment.answer ?? ''}
            placeholder={strings('add_answer_placeholer')}
            background="gray"
            isSending={item.addAnswerLoading}
            onSend={sendAnswer}
          />
        </View>
      )}
      {Boolean(comment.answer) && (
        <View style={styles.answer}>
          <Author img={comment.answered_by_img} name={comment.answered_by_name} time={comment.answered_at} />
          <TarvikText type="body-2">{comment.answer}</TarvikText>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  question: {
    gap: 8,
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    ...rounded.md,
    ...spacing.p3,
  },
  writer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  answerButton: { borderWidth: 0 },
  hidden: { display: 'none' },
  answer: {
    gap: 8,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_01,
    marginStart: 20,
    paddingTop: 10,
  },
});
