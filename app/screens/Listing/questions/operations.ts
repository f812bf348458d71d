import { createWithoutDuplicates } from '@/app/api/createWithoutDuplicates';
import { runMutation, runQuery } from '@/app/api/graphql';
import { asList } from '@/app/core/helpers';
import { appStore } from '@/app/core/store';
import type { Variables } from '@/contract/document';
import type { ListingComment } from '@/contract/generated';
import { ADD_COMMENT, ANSWER_COMMENT, DELETE_COMMENT, GET_LISTING_COMMENT } from './documents';

export type { ListingComment };

export const getListingComments = (variables: Variables<'GET_LISTING_COMMENT'>) =>
  runQuery(
    'open',
    GET_LISTING_COMMENT,
    ({ ListingComments }) => ListingComments.getListingComments,
    variables,
  );

// Number of newest questions that `addComment` checks, so that it doesn't send the same question twice.
const MAX_SEARCHED = 20;

export const addComment = (question: { comment: string; listing_id: number }) =>
  createWithoutDuplicates(
    ['addComment', question.listing_id],
    question,
    async ({ comment, listing_id }, isSince) => {
      const newest = await getListingComments({ listing_id, page_size: MAX_SEARCHED, last_comment_id: '' });
      const userId = appStore.getState().auth.user?.user_id;
      return asList(newest?.comments).find(
        (existing) =>
          existing.created_by === userId &&
          existing.comment === comment &&
          isSince({ create_time: Number(existing.created_at) / 1000 }),
      );
    },
    () => runMutation('auth', ADD_COMMENT, ({ ListingComments }) => ListingComments.addComment, question),
  );

export const deleteComment = (variables: { comment_id: string }) =>
  runMutation('auth', DELETE_COMMENT, ({ ListingComments }) => ListingComments.deleteComment, variables);

export const answerComment = (variables: { comment_id: string; answer: string }) =>
  runMutation('auth', ANSWER_COMMENT, ({ ListingComments }) => ListingComments.addAnswer, variables);
