import { addSelfCRM, increment } from '@/app/api/listing';
import type { ShownListing } from '@/app/domain';
import type { CallState } from '@/platform/calls';
import { createCallTracker } from './callTracker';

const mockPhone = new Set<(state: CallState) => void>();

jest.mock('@/app/api/listing', () => ({
  addSelfCRM: jest.fn(async () => true),
  increment: jest.fn(async () => true),
}));
jest.mock('@/app/core/permissions', () => ({ checkAndRequestPermission: async () => 'granted' }));
jest.mock('@/platform/calls', () => ({
  onCallState: (listener: (state: CallState) => void) => {
    mockPhone.add(listener);
    return () => mockPhone.delete(listener);
  },
}));

const villa = { id: 1, user_id: 10 } as ShownListing;
const flat = { id: 2, user_id: 20 } as ShownListing;

function report(state: CallState) {
  for (const hear of mockPhone) hear(state);
}
function talk(milliseconds: number) {
  report('offhook');
  jest.advanceTimersByTime(milliseconds);
  report('disconnected');
}
const counted = () => jest.mocked(increment).mock.calls.map(([counter]) => counter);

let answered: jest.Mock;
let tracker: ReturnType<typeof createCallTracker>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  answered = jest.fn();
  tracker = createCallTracker(answered);
});
afterEach(() => {
  tracker.dispose();
  expect(mockPhone.size).toBe(0);
  jest.useRealTimers();
});

test.each([
  [5000, 0, 0],
  [5001, 0, 1],
  [30000, 0, 1],
  [30001, 1, 1],
])('a call of %i ms: %i answered, %i told to the advertiser', async (duration, answers, contacts) => {
  await tracker.start(villa);
  report('disconnected');
  talk(duration);
  expect(answered).toHaveBeenCalledTimes(answers);
  expect(counted()).toEqual(answers ? [{ id: 1, type: 'answers' }] : []);
  expect(jest.mocked(addSelfCRM).mock.calls).toEqual(contacts ? [[{ id: 1, user_id: 10 }]] : []);
});

test('a call counts once, for the listing that was called, on the page that placed it', async () => {
  const above = createCallTracker(jest.fn());
  await tracker.start(villa);
  await above.start(flat);
  talk(40000);
  expect(counted()).toEqual([{ id: 2, type: 'answers' }]);

  // The page above closes during a call: nobody judges that one, the next is heard below.
  report('offhook');
  jest.advanceTimersByTime(40000);
  above.dispose();
  report('disconnected');
  expect(answered).not.toHaveBeenCalled();
  talk(40000);
  expect(answered).toHaveBeenCalledWith(villa);
});
