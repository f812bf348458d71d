import { findHashtags, withoutDirectionMarks } from '@/app/domain';

export interface Piece {
  kind: 'text' | 'link' | 'hashtag';
  text: string;
}

const WEB = /https?:\/\/(?:www\.)?[-\w@:%.+~#=]{1,256}\.[a-zA-Z0-9()]{1,6}\b[-\w()@:%+.~#?&/=]*/g;

const sign = "[a-z0-9!#$%&'*+/=?^_`{|}~-]";
const atom = `${sign}+`;
const label = '[a-z0-9]+(?:-+[a-z0-9]+)*';
const byte = String.raw`(?:25[0-5]|2[0-4]\d|1?\d?\d)`;
// Begins at the beginning of a word: trying every letter of a long one would take for ever.
const MAIL = new RegExp(
  String.raw`(?:(?<!${sign}|${sign}\.)${atom}(?:\.${atom})*|"(?:[^"\\\r\n]|\\.)*")@` +
    String.raw`(?:(?:${label}\.)+${label}|\[(?:(?:${byte}\.){3}${byte}|[a-z0-9-]*[a-z0-9]:[!-Z^-~]+)\])`,
  'gi',
);

/**
 * What in a message can be pressed. Links are cut out first, and hashtags in what is left after the
 * last of them.
 */
export function splitText(written: string): Piece[] {
  const bare = withoutDirectionMarks(written);
  const links = bare.match(WEB) ?? bare.match(MAIL) ?? [];
  const text = links.length ? bare : written;
  const hashtags = findHashtags(text.replaceAll(',', '')) ?? [];
  const pieces: Piece[] = [];
  let rest = text;

  const cut = (kind: Piece['kind']) => (token: string) => {
    const start = rest.indexOf(token);
    if (start < 0) return;
    if (start) pieces.push({ kind: 'text', text: rest.slice(0, start) });
    pieces.push({ kind, text: token });
    rest = rest.slice(start + token.length);
  };
  links.forEach(cut('link'));
  hashtags.forEach(cut('hashtag'));
  if (rest) pieces.push({ kind: 'text', text: rest });
  return pieces;
}
