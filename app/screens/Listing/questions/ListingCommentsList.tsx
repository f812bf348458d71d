import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { showIdentityRequiredDialog } from '@/app/components/auth/identity';
import { ListingScreenDivider } from '@/app/components/listing';
import { InlineRequestError } from '@/app/components/lists';
import type { ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader, spacing, TarvikSwitch, TarvikText, TarvikTextButton } from '@/ui-kit';
import { CommentInput } from './CommentInput';
import { ListingCommentItem } from './ListingCommentItem';
import { useListingComments } from './useListingComments';

interface CommentsProps {
  listing: ShownListing;
  style?: StyleProp<ViewStyle>;
}

/** Shows the questions about a listing. */
export function ListingCommentsList({ listing, style }: CommentsProps) {
  const { user, isListingOwner, isIamVerified } = useUser();
  const questions = useListingComments(listing);
  const { comments, commentsEnabled } = questions;

  if (questions.isLoading) return <Loader />;
  if (!comments.length) {
    return <InlineRequestError request={questions.request} />;
  }

  const isOwner = isListingOwner(listing);

  function sendQuestion(text: string, onSent: () => void) {
    if (isIamVerified) return questions.addListingComment(text, onSent);
    showIdentityRequiredDialog({ desiredService: 'user_profile', returnTo: 'AccountScreen' });
  }

  return (
    <View style={style}>
      <ListingScreenDivider />
      <View style={styles.section}>
        <View style={styles.header}>
          <TarvikText type="body-1" fontWeight="semiBold" customStyle={styles.title}>
            {strings('user_question')}
          </TarvikText>
          {isOwner && (
            <TarvikSwitch
              title={strings('enable_comments')}
              value={commentsEnabled}
              disabled={questions.isToggling}
              onValueChange={questions.toggleListingComments}
              containerStyle={styles.switch}
            />
          )}
        </View>
        {commentsEnabled && (
          <CommentInput
            placeholder={strings('add_question_placeholder')}
            isSending={questions.addCommentLoading}
            onSend={sendQuestion}
          />
        )}
        {comments.map((comment) => (
          <ListingCommentItem
            key={comment.comment_id}
            initialComment={comment}
            userId={user?.user_id ?? 0}
            isListingOwner={isOwner}
            isIamVerified={isIamVerified}
          />
        ))}
        {commentsEnabled && questions.isFetchingNextPage && <Loader size="small" />}
        {commentsEnabled && questions.hasNextPage && !questions.isFetchingNextPage && (
          <TarvikTextButton
            title={strings('more')}
            onPress={() => questions.fetchNextPage()}
            containerStyle={styles.more}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { ...spacing.px4, ...spacing.pt4, gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  switch: { flexBasis: '55%' },
  more: { alignSelf: 'center' },
});
