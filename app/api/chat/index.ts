import { asList } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import type { Variables } from '@/contract/document';
import { type Found, runMutation, runQuery } from '../graphql';
import { DELETE, LIST, LISTINGS_MESSAGES, SEND, THREADS } from './documents';

export const fetchMsgList = (variables: Variables<'LIST'>) =>
  runQuery('auth', LIST, ({ Chat }) => Chat.msgs, variables);

export const fetchThreads = (variables: Variables<'THREADS'>) =>
  runQuery('auth', THREADS, ({ Chat }) => Chat.threads, variables);

export const sendMessageViaAPI = (variables: Variables<'SEND'>) =>
  runMutation('auth', SEND, ({ Chat }) => Chat.send, variables);

export const deleteChat = (variables: Variables<'DELETE'>) =>
  runMutation('auth', DELETE, ({ Chat }) => Chat.delete !== false, variables);

export const listingMsgs = (variables: Variables<'LISTINGS_MESSAGES'>) =>
  runQuery('auth', LISTINGS_MESSAGES, ({ Chat }) => asList(Chat.listingMsgs?.list), variables);

/** Something has changed in the list of conversations. */
export const refetchChats = () => queryClient.invalidateQueries({ queryKey: ['fetchMsgList'] });

/** One conversation, as lists show it. */
export type Msg = Found<typeof listingMsgs>[number];
/** One message. */
export type Thread = Found<typeof sendMessageViaAPI>;
