import type { Document } from '@/contract/document';

const commentFragment = /* GraphQL */ `
fragment CommentFragment on ListingComment {
  comment_id listing_id commenter_name commenter_img created_by comment created_at
  answer answered_at answered_by answered_by_name answered_by_img
}`;

export const GET_LISTING_COMMENT = /* GraphQL */ `
query getListingComments($listing_id: Int!, $page_size: Int!, $last_comment_id: String) {
  ListingComments {
    getListingComments(listing_id: $listing_id, page_size: $page_size, last_comment_id: $last_comment_id) {
      comments { ...CommentFragment }
      total
    }
  }
}
${commentFragment}` as Document<'GET_LISTING_COMMENT'>;

export const ADD_COMMENT = /* GraphQL */ `
mutation addComment($comment: String!, $listing_id: Int!) {
  ListingComments { addComment(comment: $comment, listing_id: $listing_id) { ...CommentFragment } }
}
${commentFragment}` as Document<'ADD_COMMENT'>;

export const DELETE_COMMENT = /* GraphQL */ `
mutation deleteComment($comment_id: String!) {
  ListingComments { deleteComment(comment_id: $comment_id) { ...CommentFragment } }
}
${commentFragment}` as Document<'DELETE_COMMENT'>;

export const ANSWER_COMMENT = /* GraphQL */ `
mutation addAnswer($comment_id: String!, $answer: String!) {
  ListingComments { addAnswer(comment_id: $comment_id, answer: $answer) { ...CommentFragment } }
}
${commentFragment}` as Document<'ANSWER_COMMENT'>;
