import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { Thread } from '@/app/api/chat';
import { findRouteKeyBelow, navigate, openOnTop } from '@/app/core/navigation';
import type { AppDispatch } from '@/app/core/store';
import { strings } from '@/app/texts';
import { addMessages, type ChatSection } from './chatSections';
import { loggedOut } from './signOut';

export interface ChatUser {
  user_id?: number;
  name?: string | null;
  img?: string | null;
}

interface Conversation {
  /** The other one. The record itself tells one opening from the next. */
  user?: ChatUser;
  msgId?: string;
  listing?: { id: number };
  /** Shown over the messages. */
  warning?: string | null;
  /** When the other one last read the conversation. */
  readTime?: number | null;
  /** The latest day first, and so its messages. */
  sections: ChatSection[];
  /** What asks for older messages: absent before the first page, null after the last one. */
  offset?: string | null;
  text: string;
  uploadedImage?: string;
  isRecording: boolean;
  recodingDuration: number;
}

/** The one conversation that is open, or was the last. */
export interface ChatState extends Conversation {
  /** The conversations of chat pages that lie below, by the page. */
  waiting: Record<string, Conversation>;
}

declare global {
  interface AppState {
    chat: ChatState;
  }
}

const initialState: ChatState = {
  text: '',
  sections: [],
  isRecording: false,
  recodingDuration: 0,
  waiting: {},
};

const setterOf =
  <Name extends keyof ChatState>(name: Name) =>
  (state: ChatState, { payload }: PayloadAction<ChatState[Name]>) => ({ ...state, [name]: payload });

const slice = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    conversationLeft: ({ waiting, ...left }, { payload: page }: PayloadAction<string | undefined>) => ({
      ...initialState,
      waiting: page ? { [page]: left, ...waiting } : {},
    }),
    returnToConversation: (state, { payload: page }: PayloadAction<string>) => {
      const { [page]: returned, ...waiting } = state.waiting;
      return returned ? { ...returned, waiting } : state;
    },
    setChatUser: setterOf('user'),
    setMsgId: setterOf('msgId'),
    setListing: setterOf('listing'),
    setWarning: setterOf('warning'),
    setReadTime: setterOf('readTime'),
    setSections: setterOf('sections'),
    setOffset: setterOf('offset'),
    setText: setterOf('text'),
    setUploadedImage: setterOf('uploadedImage'),
    setIsRecording: setterOf('isRecording'),
    setRecodingDuration: setterOf('recodingDuration'),
    appendNewMessage: (state, { payload }: PayloadAction<Thread>) => {
      state.sections = addMessages(original(state.sections) ?? [], [payload]);
    },
    loadMoreSections: (state, { payload }: PayloadAction<ChatSection[]>) => {
      const older = payload.flatMap(({ data }) => data);
      state.sections = addMessages(original(state.sections) ?? [], older);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(loggedOut, () => initialState);
  },
});

export const chatReducer = slice.reducer;
export const {
  appendNewMessage,
  loadMoreSections,
  returnToConversation,
  setChatUser,
  setIsRecording,
  setListing,
  setMsgId,
  setOffset,
  setReadTime,
  setRecodingDuration,
  setSections,
  setText,
  setUploadedImage,
  setWarning,
} = slice.actions;

/** Nothing of the conversation stays, unless its page lies below: it is there again on the way back. */
export const resetChat = () => slice.actions.conversationLeft(findRouteKeyBelow('ChatScreen'));

type Opened = Pick<ChatState, 'msgId' | 'listing' | 'warning' | 'readTime'> & { user?: ChatUser };

/** The one way into a conversation: nothing of the former one survives. */
export const openChat =
  ({ user, msgId, listing, warning, readTime }: Opened) =>
  (dispatch: AppDispatch, getState: () => AppState) => {
    dispatch(resetChat());
    dispatch(setChatUser(user && { user_id: user.user_id, name: user.name, img: user.img }));
    dispatch(setMsgId(msgId));
    dispatch(setListing(listing && { id: listing.id }));
    dispatch(setWarning(warning));
    dispatch(setReadTime(readTime));
    if (listing) dispatch(setText(strings('chat_initial_message', { id: `#${listing.id}` })));
    if (getState().auth.user) openOnTop('ChatScreen');
    else navigate('LoginScreen', { returnTo: 'ChatScreen' });
  };

/** The part of a conversation's id that is not the user's own. */
export function getPIdFromMsgId(msgId: string, userId: number | string) {
  const [first = '', second = ''] = msgId.split('-');
  return Number.parseInt(first === String(userId) ? second : first, 10);
}
