import type { Document } from '@/contract/document';

const msgFragment = /* GraphQL */ `
fragment Msg on Msg {
  p_id msg_id last_update read read_time content name phone img new_msgs listing_id warning
}`;

const msgsFragment = /* GraphQL */ `
fragment Msgs on Msgs {
  u_id offset
  list { ...Msg }
}
${msgFragment}`;

const threadFragment = /* GraphQL */ `
fragment Thread on Thread {
  msg_id sender_id send_time content payload img _extra
  reminder {
    update { update_id remind_time title }
    task { task_id title }
    client { client_id name phone }
  }
  attachment {
    type district_id district_name sub_id sub_user_id appraisal_id search_id project_id developer_id
  }
  buttons { name link }
}`;

const threadsFragment = /* GraphQL */ `
fragment Threads on Threads {
  u_id
  list { ...Thread }
  offset
}
${threadFragment}`;

export const LIST = /* GraphQL */ `
query msgs($offset: String) {
  Chat { msgs(offset: $offset) { ...Msgs } }
}
${msgsFragment}` as Document<'LIST'>;

export const THREADS = /* GraphQL */ `
query threads($msg_id: String!, $offset: String, $time_offset: Float) {
  Chat { threads(msg_id: $msg_id, offset: $offset, time_offset: $time_offset) { ...Threads } }
}
${threadsFragment}` as Document<'THREADS'>;

export const SEND = /* GraphQL */ `
mutation send($pId: Int!, $content: String!, $payload: String, $img: String) {
  Chat { send(p_id: $pId, content: $content, payload: $payload, img: $img) { ...Thread } }
}
${threadFragment}` as Document<'SEND'>;

export const DELETE = /* GraphQL */ `
mutation delete($msg_id: String!) {
  Chat { delete(msg_id: $msg_id) }
}` as Document<'DELETE'>;

export const LISTINGS_MESSAGES = /* GraphQL */ `
query listingMsgs($listing_id: Int!, $offset: String) {
  Chat { listingMsgs(listing_id: $listing_id, offset: $offset) { ...Msgs } }
}
${msgsFragment}` as Document<'LISTINGS_MESSAGES'>;
