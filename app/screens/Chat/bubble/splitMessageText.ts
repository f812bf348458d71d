import { findHashtags, removeDirectionMarks } from '@/app/domain';

export interface MessagePart {
  kind: 'text' | 'link' | 'hashtag';
  text: string;
}

const WEB = /https?:\/\/(?:www\.)?[-\w@:%.+~#=]{1,256}\.[a-zA-Z0-9()]{1,6}\b[-\w()@:%+.~#?&/=]*/g;

const mailCharacter = "[a-z0-9!#$%&'*+/=?^_`{|}~-]";
const mailCharacters = `${mailCharacter}+`;
const domainLabel = '[a-z0-9]+(?:-+[a-z0-9]+)*';
const ipByte = String.raw`(?:25[0-5]|2[0-4]\d|1?\d?\d)`;
// Matches an email address only from the start of a word: trying
// every letter of a very long word would take extremely long.
const MAIL = new RegExp(
  String.raw`(?:(?<!${mailCharacter}|${mailCharacter}\.)${mailCharacters}(?:\.${mailCharacters})*|"(?:[^"\\\r\n]|\\.)*")@` +
    String.raw`(?:(?:${domainLabel}\.)+${domainLabel}|\[(?:(?:${ipByte}\.){3}${ipByte}|[a-z0-9-]*[a-z0-9]:[!-Z^-~]+)\])`,
  'gi',
);

/**
 * Splits a message into plain text, links, and hashtags. Finds links first, and then hashtags only in the
 * text after the last link.
 */
export function splitMessageText(message: string): MessagePart[] {
  const cleanText = removeDirectionMarks(message);
  const links = cleanText.match(WEB) ?? cleanText.match(MAIL) ?? [];
  const text = links.length ? cleanText : message;
  const hashtags = findHashtags(text.replaceAll(',', '')) ?? [];
  const parts: MessagePart[] = [];
  let remainingText = text;

  const splitOff = (kind: MessagePart['kind']) => (token: string) => {
    const start = remainingText.indexOf(token);
    if (start < 0) return;
    if (start) parts.push({ kind: 'text', text: remainingText.slice(0, start) });
    parts.push({ kind, text: token });
    remainingText = remainingText.slice(start + token.length);
  };
  links.forEach(splitOff('link'));
  hashtags.forEach(splitOff('hashtag'));
  if (remainingText) parts.push({ kind: 'text', text: remainingText });
  return parts;
}
