import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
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

  const answer = useMutation({
    mutationKey: ['answerComment'],
    mutationFn: async (text: string) => {
      const answered = await answerComment({ comment_id, answer: text });
      if (!answered) throw new Error('The answer was not taken');
      return answered;
    },
    onSuccess: setChanged,
  });
  const removal = useMutation({
    mutationKey: ['deleteComment'],
    mutationFn: () => deleteComment({ comment_id }),
    onSuccess: (deleted) => deleted && setChanged(deleted),
  });

  return {
    comment,
    canMutateComment: () => isListingOwner || (userId > 0 && comment.created_by === userId),
    addAnswer: answer.mutateAsync,
    addAnswerLoading: answer.isPending,
    deleteComment: () => removal.mutate(),
    deleteCommentLoading: removal.isPending,
  };
}
