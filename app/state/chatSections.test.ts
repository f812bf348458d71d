import type { Thread } from '@/app/api/chat';
import { convertSection, getMessageKey, mergeMessages } from './chatSections';

const message = (time: string, sender_id = 1) =>
  ({ sender_id, send_time: new Date(time).getTime() }) as Thread;
const days = (sections: ReturnType<typeof convertSection>) =>
  sections.map(({ data }) => data.map(getMessageKey));

test('groups messages by day, newest first, without duplicates', () => {
  const evening = message('2026-03-01T23:58');
  const night = message('2026-03-02T00:02');
  const morning = message('2026-03-02T08:00', 2);
  const sections = convertSection([morning, evening]);
  expect(days(sections)).toEqual([[morning], [evening]].map((day) => day.map(getMessageKey)));

  const updatedSections = mergeMessages(sections, [night, morning]);
  expect(days(updatedSections)).toEqual([[morning, night], [evening]].map((day) => day.map(getMessageKey)));
  expect(mergeMessages(updatedSections, [{ ...night }])).toBe(updatedSections);
});

test('counts the last second of a day as part of the next day', () => {
  const [before, after] = [message('2026-03-01T23:59:59.500'), message('2026-03-02T00:00:00.500')];
  expect(convertSection([after, before])).toHaveLength(1);
});
