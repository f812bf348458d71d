import { asList } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import type { Variables } from '@/contract/document';
import { ask, type Found, order } from '../ask';
import { DELETE, LIST, LISTINGS_MESSAGES, SEND, THREADS } from './documents';

export const fetchMsgList = (variables: Variables<'LIST'>) =>
  ask('auth', LIST, ({ Chat }) => Chat.msgs, variables);

export const fetchThreads = (variables: Variables<'THREADS'>) =>
  ask('auth', THREADS, ({ Chat }) => Chat.threads, variables);

export const sendMessageViaAPI = (variables: Variables<'SEND'>) =>
  order('auth', SEND, ({ Chat }) => Chat.send, variables);

export const deleteChat = (variables: Variables<'DELETE'>) =>
  order('auth', DELETE, ({ Chat }) => Chat.delete !== false, variables);

export const listingMsgs = (variables: Variables<'LISTINGS_MESSAGES'>) =>
  ask('auth', LISTINGS_MESSAGES, ({ Chat }) => asList(Chat.listingMsgs?.list), variables);

/** Something has changed in the list of conversations. */
export const refetchChats = () => queryClient.invalidateQueries({ queryKey: ['fetchMsgList'] });

/** One conversation, as lists show it. */
export type Msg = Found<typeof listingMsgs>[number];
/** One message. */
export type Thread = Found<typeof sendMessageViaAPI>;
