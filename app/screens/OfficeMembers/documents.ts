import type { Document } from '@/contract/document';

export const USER_ACCEPT_JOINING_REQUEST = /* GraphQL */ `
mutation takeAction($sub_user_id: Int!) {
  Offices { Subscription { takeAction(sub_user_id: $sub_user_id, action: accept) } }
}` as Document<'USER_ACCEPT_JOINING_REQUEST'>;

export const REMOVE = /* GraphQL */ `
mutation remove($sub_user_id: Int!) {
  Offices { Users { remove(sub_user_id: $sub_user_id) } }
}` as Document<'REMOVE'>;

export const REMOVE_AND_MOVE_LISTINGS = /* GraphQL */ `
mutation removeAndMoveListings($sub_user_id: Int!) {
  Offices { Users { removeAndMoveListings(sub_user_id: $sub_user_id) } }
}` as Document<'REMOVE_AND_MOVE_LISTINGS'>;
