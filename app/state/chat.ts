import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { loggedOut } from './signOut';

export interface ChatUser {
  user_id?: number;
  name?: string | null;
  img?: string | null;
}

/**
 * A conversation is opened by writing it here and then going to the chat screen: `resetChat`
 * first, so that nothing of the former one survives.
 */
export interface ChatState {
  user?: ChatUser;
  msgId?: string;
  listing?: { id: number };
}

declare global {
  interface AppState {
    chat: ChatState;
  }
}

const initialState: ChatState = {};

const slice = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    resetChat: () => initialState,
    setChatUser: (state, { payload }: PayloadAction<ChatUser | undefined>) => {
      state.user = payload;
    },
    setMsgId: (state, { payload }: PayloadAction<string | undefined>) => {
      state.msgId = payload;
    },
    setListing: (state, { payload }: PayloadAction<{ id: number } | undefined>) => {
      state.listing = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(loggedOut, () => initialState);
  },
});

export const chatReducer = slice.reducer;
export const { resetChat, setChatUser, setListing, setMsgId } = slice.actions;
