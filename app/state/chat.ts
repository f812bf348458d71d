import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { Thread } from '@/app/api/chat';
import { findRouteKeyBelowCurrentScreen, navigate, openOnTop } from '@/app/core/navigation';
import type { AppDispatch } from '@/app/core/store';
import { strings } from '@/app/texts';
import { type ChatSection, mergeMessages } from './chatSections';
import { loggedOut } from './signOut';

export interface ChatUser {
  user_id?: number;
  name?: string | null;
  img?: string | null;
}

interface Conversation {
  /**
   * The other participant. Opening a chat always creates a new object, so comparing objects shows whether a
   * chat was opened meanwhile.
   */
  user?: ChatUser;
  msgId?: string;
  listing?: { id: number };
  /** Warning text shown above the messages. */
  warning?: string | null;
  /** When the other participant last read the conversation. */
  readTime?: number | null;
  /** Newest day first, with the newest message first in each day. */
  sections: ChatSection[];
  /** Cursor for loading older messages. Undefined before the first page, null after the last page. */
  offset?: string | null;
  text: string;
  uploadedImage?: string;
  isRecording: boolean;
  recodingDuration: number;
}

/** The conversation that is open, or was opened last. */
export interface ChatState extends Conversation {
  /** Conversations of other chat screens in the navigation stack, by route key. */
  waiting: Record<string, Conversation>;
}

declare global {
  interface RootState {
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

const createSetter =
  <Name extends keyof ChatState>(name: Name) =>
  (state: ChatState, { payload }: PayloadAction<ChatState[Name]>) => ({ ...state, [name]: payload });

const slice = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    conversationLeft: (
      { waiting, ...conversation },
      { payload: page }: PayloadAction<string | undefined>,
    ) => ({
      ...initialState,
      waiting: page ? { [page]: conversation, ...waiting } : {},
    }),
    returnToConversation: (state, { payload: page }: PayloadAction<string>) => {
      const { [page]: returned, ...waiting } = state.waiting;
      return returned ? { ...returned, waiting } : state;
    },
    setChatUser: createSetter('user'),
    setMsgId: createSetter('msgId'),
    setListing: createSetter('listing'),
    setWarning: createSetter('warning'),
    setReadTime: createSetter('readTime'),
    setSections: createSetter('sections'),
    setOffset: createSetter('offset'),
    setText: createSetter('text'),
    setUploadedImage: createSetter('uploadedImage'),
    setIsRecording: createSetter('isRecording'),
    setRecodingDuration: createSetter('recodingDuration'),
    appendNewMessage: (state, { payload }: PayloadAction<Thread>) => {
      state.sections = mergeMessages(original(state.sections) ?? [], [payload]);
    },
    /** Adds the user's own message to the topmost conversation with this peer, even if a screen covers it. */
    appendOwnMessage: (state, { payload }: PayloadAction<{ peerId: number; message: Thread }>) => {
      const conversation = [state, ...Object.values(state.waiting)].find(
        ({ user }) => user?.user_id === payload.peerId,
      );
      if (conversation)
        conversation.sections = mergeMessages(original(conversation.sections) ?? [], [payload.message]);
    },
    loadMoreSections: (state, { payload }: PayloadAction<ChatSection[]>) => {
      const older = payload.flatMap(({ data }) => data);
      state.sections = mergeMessages(original(state.sections) ?? [], older);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(loggedOut, () => initialState);
  },
});

export const chatReducer = slice.reducer;
export const {
  appendNewMessage,
  appendOwnMessage,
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

/**
 * Clears the open conversation. If its chat screen is still in the navigation stack, the conversation is kept
 * and restored when the user goes back.
 */
export const resetChat = () => slice.actions.conversationLeft(findRouteKeyBelowCurrentScreen('ChatScreen'));

type ChatToOpen = Pick<ChatState, 'msgId' | 'listing' | 'warning' | 'readTime'> & { user?: ChatUser };

/**
 * Opens a chat. Always use this function to open a chat, because it first removes the previous chat's data
 * from the chat state.
 */
export const openChat =
  ({ user, msgId, listing, warning, readTime }: ChatToOpen) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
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

/** Returns the user id of the other participant. A conversation's id consists of both user ids. */
export function getPIdFromMsgId(msgId: string, userId: number | string) {
  const [first = '', second = ''] = msgId.split('-');
  return Number.parseInt(first === String(userId) ? second : first, 10);
}
