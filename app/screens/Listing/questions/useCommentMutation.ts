import { useState } from 'react';
import { useOrder } from '@/app/components';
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

  const answer = useOrder('answerComment', async (text: string, onTaken: () => void) => {
    const answered = await answerComment({ comment_id, answer: text });
    if (!answered) return;
    setChanged(answered);
    onTaken();
  });
  const removal = useOrder('deleteComment', async () => {
    const deleted = await deleteComment({ comment_id });
    if (deleted) setChanged(deleted);
  });

  return {
    comment,
    canMutateComment: () => isListingOwner || (userId > 0 && comment.created_by === userId),
    addAnswer: answer.order,
    addAnswerLoading: answer.isPending,
    deleteComment: removal.order,
    deleteCommentLoading: removal.isPending,
  };
}
