import { useState } from 'react';
import { useSubmit } from '@/app/components';
import { answerComment, deleteComment, type ListingComment } from './operations';

interface Options {
  initialComment: ListingComment;
  /** 0 if the user is signed out. */
  userId: number;
  isListingOwner: boolean;
}

export function useCommentMutation({ initialComment, userId, isListingOwner }: Options) {
  const [updatedComment, setUpdatedComment] = useState<ListingComment>();
  const comment = updatedComment ?? initialComment;
  const { comment_id } = comment;

  const answer = useSubmit(['answerComment', comment_id], async (text: string, onSent: () => void) => {
    setUpdatedComment(await answerComment({ comment_id, answer: text }));
    onSent();
  });
  const deletion = useSubmit(['deleteComment', comment_id], async () => {
    setUpdatedComment(await deleteComment({ comment_id }));
  });

  return {
    comment,
    canMutateComment: () => isListingOwner || (userId > 0 && comment.created_by === userId),
    addAnswer: answer.submit,
    addAnswerLoading: answer.isPending,
    deleteComment: deletion.submit,
    deleteCommentLoading: deletion.isPending,
  };
}
