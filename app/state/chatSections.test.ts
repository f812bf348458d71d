import type { Thread } from '@/app/api/chat';
import { addMessages, convertSection, keyOfMessage } from './chatSections';

const message = (time: string, sender_id = 1) =>
  ({ sender_id, send_time: new Date(time).getTime() }) as Thread;
const days = (sections: ReturnType<typeof convertSection>) =>
  sections.map(({ data }) => data.map(keyOfMessage));

test('each message stands under its own day, the latest first, and once', () => {
  const evening = message('2026-03-01T23:58');
  const night = message('2026-03-02T00:02');
  const morning = message('2026-03-02T08:00', 2);
  const held = convertSection([morning, evening]);
  expect(days(held)).toEqual([[morning], [evening]].map((day) => day.map(keyOfMessage)));

  const more = addMessages(held, [night, morning]);
  expect(days(more)).toEqual([[morning, night], [evening]].map((day) => day.map(keyOfMessage)));
  expect(addMessages(more, [{ ...night }])).toBe(more);
});

test('the last second of a day counts as the next one', () => {
  const [before, after] = [message('2026-03-01T23:59:59.500'), message('2026-03-02T00:00:00.500')];
  expect(convertSection([after, before])).toHaveLength(1);
});
