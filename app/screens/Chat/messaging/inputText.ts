import { appStore } from '@/app/core/store';
import { setText } from '@/app/state';
import { type ConversationIds, isConversationOpen } from './conversation';
import type { OutgoingMessage } from './outgoingMessage';

interface InputState {
  text: string;
  /**
   * Texts that could not be sent and were put back at the start of the input. The user may have edited them
   * there.
   */
  returned: string[];
}

// The inputs that contain unsent texts, by conversation. They are kept while another conversation is open.
const savedInputs = new Map<string, InputState>();

const getConversationKey = ({ ownId, peerId }: ConversationIds) => `${ownId}-${peerId}`;
const joinTexts = (texts: string[]) => texts.join(' ');
const getAddedText = ({ text, returned }: InputState) => text.slice(joinTexts(returned).length).trimStart();

function updateInput(conversation: ConversationIds, input: InputState) {
  if (input.text && input.returned.length) savedInputs.set(getConversationKey(conversation), input);
  else savedInputs.delete(getConversationKey(conversation));
  if (isConversationOpen(conversation)) appStore.dispatch(setText(input.text));
}

/** Sets the text of the message input. Called when the user types, and with '' when the text is sent. */
export function setInputText(conversation: ConversationIds | undefined, text: string) {
  const input = conversation && savedInputs.get(getConversationKey(conversation));
  if (input) updateInput(conversation, { ...input, text });
  else appStore.dispatch(setText(text));
}

/**
 * Puts a text that could not be sent back into the input: after earlier unsent texts, and before newly
 * entered text.
 */
export function returnTextToInput({ conversation, record }: OutgoingMessage) {
  const content = record.content.trim();
  const currentText = isConversationOpen(conversation) ? appStore.getState().chat.text : '';
  const { text, returned } = savedInputs.get(getConversationKey(conversation)) ?? {
    text: currentText,
    returned: [],
  };
  const earlierTexts = text.startsWith(joinTexts(returned)) ? returned : [];
  // Don't add the text twice: the input may already contain the same suggested first message.
  const addedText =
    !earlierTexts.length && text === content ? '' : getAddedText({ text, returned: earlierTexts });
  const nextReturned = [...earlierTexts, content];
  // Even if `addedText` is empty, `joinTexts` adds a space after the unsent texts, so that the user can
  // continue typing there.
  updateInput(conversation, { text: joinTexts([...nextReturned, addedText]), returned: nextReturned });
}

/**
 * Removes the text of a message that was put back into the input because sending seemed to have failed. Call
 * this when the server turns out to have received the message.
 */
export function removeReturnedText({ conversation, record }: OutgoingMessage) {
  const input = savedInputs.get(getConversationKey(conversation));
  const position = input?.returned.indexOf(record.content.trim()) ?? -1;
  if (!input || position < 0 || !input.text.startsWith(joinTexts(input.returned))) return;
  const remaining = input.returned.filter((_, index) => index !== position);
  updateInput(conversation, { text: joinTexts([...remaining, getAddedText(input)]), returned: remaining });
}

/**
 * Puts unsent texts back into the input when their conversation is opened. If the input already contains a
 * suggested first message, the unsent texts come before this message.
 */
export function restoreUnsentText(conversation: ConversationIds) {
  const input = savedInputs.get(getConversationKey(conversation));
  if (!input) return;
  const { text } = appStore.getState().chat;
  const isIncluded = input.text.includes(text.trim());
  updateInput(conversation, isIncluded ? input : { ...input, text: joinTexts([input.text.trimEnd(), text]) });
}
