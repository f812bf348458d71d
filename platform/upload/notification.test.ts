import { notify } from './notification';

const mockShow = jest.fn();
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({ show: (...shown: unknown[]) => mockShow(...shown) }),
}));

const texts = {
  enabled: true,
  onProgressTitle: 'Uploading',
  onProgressMessage: 'video.mp4',
  onCompleteTitle: '',
  onErrorTitle: 'Failed',
  onErrorMessage: 'video.mp4',
  onCancelledTitle: '',
  onCancelledMessage: '',
};

it('shows a failure after progress that Android would not have kept up with', () => {
  jest.useFakeTimers();
  for (let percent = 0; percent < 50; percent += 1) {
    notify('a', texts, { type: 'progress', percent });
    jest.advanceTimersByTime(100);
  }
  notify('a', texts, { type: 'error', error: new Error() });
  expect(mockShow.mock.calls.length).toBeLessThan(10);
  expect(mockShow).toHaveBeenLastCalledWith('a', 'Failed', 'video.mp4', -1);
});
