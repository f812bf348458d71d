import { asList } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import type { Variables } from '@/contract/document';
import { type ApiResult, runMutation, runQuery } from '../graphql';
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

/** Refetches the list of chats after a change. */
export const refetchChats = () => queryClient.invalidateQueries({ queryKey: ['fetchMsgList'] });

/** An entry in the list of chats. */
export type Msg = ApiResult<typeof listingMsgs>[number];
/** A single message in a chat. */
export type Thread = ApiResult<typeof sendMessageViaAPI>;
