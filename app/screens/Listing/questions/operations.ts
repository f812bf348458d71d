import { ask } from '@/app/api/ask';
import type { ListingComment, ListingCommentPage } from '@/contract/generated';
import { ADD_COMMENT, ANSWER_COMMENT, DELETE_COMMENT, GET_LISTING_COMMENT } from './documents';

export type { ListingComment };

export const getListingComments = (variables: {
  listing_id: number;
  page_size: number;
  last_comment_id: string;
}) =>
  ask<ListingCommentPage>('open', ['ListingComments', 'getListingComments'], GET_LISTING_COMMENT, variables);

export const addComment = (variables: { comment: string; listing_id: number }) =>
  ask<ListingComment>('auth', ['ListingComments', 'addComment'], ADD_COMMENT, variables);

export const deleteComment = (variables: { comment_id: string }) =>
  ask<ListingComment>('auth', ['ListingComments', 'deleteComment'], DELETE_COMMENT, variables);

export const answerComment = (variables: { comment_id: string; answer: string }) =>
  ask<ListingComment>('auth', ['ListingComments', 'addAnswer'], ANSWER_COMMENT, variables);
