import { addSelfCRM, increment } from '@/app/api/listing';
import type { ShownListing } from '@/app/domain';
import type { CallState } from '@/platform/calls';
import { createCallTracker } from './callTracker';

const mockPhone = new Set<(state: CallState) => void>();

jest.mock('@/app/api/listing', () => ({
  addSelfCRM: jest.fn(async () => true),
  increment: jest.fn(async () => true),
}));
jest.mock('@/platform/calls', () => ({
  onCallState: (listener: (state: CallState) => void) => {
    mockPhone.add(listener);
    return () => mockPhone.delete(listener);
  },
}));

const villa = { id: 1, user_id: 10 } as ShownListing;
const flat = { id: 2, user_id: 20 } as ShownListing;

function sendCallState(state: CallState) {
  for (const listener of mockPhone) listener(state);
}
function simulateCall(milliseconds: number) {
  sendCallState('offhook');
  jest.advanceTimersByTime(milliseconds);
  sendCallState('disconnected');
}
const countedEvents = () => jest.mocked(increment).mock.calls.map(([counter]) => counter);

let onAnswered: jest.Mock;
let tracker: ReturnType<typeof createCallTracker>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  onAnswered = jest.fn();
  tracker = createCallTracker(onAnswered);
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
])(
  'a call of %i ms counts %i answers and reports %i contacts to the advertiser',
  (duration, answers, contacts) => {
    tracker.start(villa);
    sendCallState('disconnected');
    simulateCall(duration);
    expect(onAnswered).toHaveBeenCalledTimes(answers);
    expect(countedEvents()).toEqual(answers ? [{ id: 1, type: 'answers' }] : []);
    expect(jest.mocked(addSelfCRM).mock.calls).toEqual(contacts ? [[{ id: 1, user_id: 10 }]] : []);
  },
);

test('counts a call once, for the called listing, on the screen that started the call', () => {
  const topTracker = createCallTracker(jest.fn());
  tracker.start(villa);
  topTracker.start(flat);
  simulateCall(40000);
  expect(countedEvents()).toEqual([{ id: 2, type: 'answers' }]);

  // The top screen closes during a call, so that call isn't counted. The screen below counts the next call.
  sendCallState('offhook');
  jest.advanceTimersByTime(40000);
  topTracker.dispose();
  sendCallState('disconnected');
  expect(onAnswered).not.toHaveBeenCalled();
  simulateCall(40000);
  expect(onAnswered).toHaveBeenCalledWith(villa);
});
