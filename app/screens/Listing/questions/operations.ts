import { ask } from '@/app/api/ask';
import { ADD_COMMENT, ANSWER_COMMENT, DELETE_COMMENT, GET_LISTING_COMMENT } from './documents';

type Maybe<Value> = Value | null;

export interface ListingComment {
  comment_id: string;
  listing_id: number;
  commenter_name: Maybe<string>;
  commenter_img: Maybe<string>;
  created_by: Maybe<number>;
  comment: Maybe<string>;
  created_at: Maybe<number>;
  answer: Maybe<string>;
  answered_at: Maybe<number>;
  answered_by: Maybe<number>;
  answered_by_name: Maybe<string>;
  answered_by_img: Maybe<string>;
}

export type CommentPage = { comments: ListingComment[]; total: number };

export const getListingComments = (variables: {
  listing_id: number;
  page_size: number;
  last_comment_id: string;
}) => ask<CommentPage>('open', ['ListingComments', 'getListingComments'], GET_LISTING_COMMENT, variables);

export const addComment = (variables: { comment: string; listing_id: number }) =>
  ask<ListingComment>('auth', ['ListingComments', 'addComment'], ADD_COMMENT, variables);

export const deleteComment = (variables: { comment_id: string }) =>
  ask<ListingComment>('auth', ['ListingComments', 'deleteComment'], DELETE_COMMENT, variables);

export const answerComment = (variables: { comment_id: string; answer: string }) =>
  ask<ListingComment>('auth', ['ListingComments', 'addAnswer'], ANSWER_COMMENT, variables);
