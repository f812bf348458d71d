import { ask, order } from '@/app/api/ask';
import type { Variables } from '@/contract/document';
import type { ListingComment } from '@/contract/generated';
import { ADD_COMMENT, ANSWER_COMMENT, DELETE_COMMENT, GET_LISTING_COMMENT } from './documents';

export type { ListingComment };

export const getListingComments = (variables: Variables<'GET_LISTING_COMMENT'>) =>
  ask('open', GET_LISTING_COMMENT, ({ ListingComments }) => ListingComments.getListingComments, variables);

export const addComment = (variables: { comment: string; listing_id: number }) =>
  order('auth', ADD_COMMENT, ({ ListingComments }) => ListingComments.addComment, variables);

export const deleteComment = (variables: { comment_id: string }) =>
  order('auth', DELETE_COMMENT, ({ ListingComments }) => ListingComments.deleteComment, variables);

export const answerComment = (variables: { comment_id: string; answer: string }) =>
  order('auth', ANSWER_COMMENT, ({ ListingComments }) => ListingComments.addAnswer, variables);
