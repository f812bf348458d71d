import { useState } from 'react';
import { useSubmit } from '@/app/components';
import { answerComment, deleteComment, type ListingComment } from './operations';

interface Options {
  initialComment: ListingComment;
  /** 0 for a guest. */
  userId: number;
  isListingOwner: boolean;
}

export function useCommentMutation({ initialComment, userId, isListingOwner }: Options) {
  const [changed, setChanged] = useState<ListingComment>();
  const comment = changed ?? initialComment;
  const { comment_id } = comment;

  const answer = useSubmit(['answerComment', comment_id], async (text: string, onTaken: () => void) => {
    setChanged(await answerComment({ comment_id, answer: text }));
    onTaken();
  });
  const removal = useSubmit(['deleteComment', comment_id], async () => {
    setChanged(await deleteComment({ comment_id }));
  });

  return {
    comment,
    canMutateComment: () => isListingOwner || (userId > 0 && comment.created_by === userId),
    addAnswer: answer.submit,
    addAnswerLoading: answer.isPending,
    deleteComment: removal.submit,
    deleteCommentLoading: removal.isPending,
  };
}
