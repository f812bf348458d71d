import { updateUploadNotification } from './notification';

const mockShow = jest.fn();
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({ show: (...shown: unknown[]) => mockShow(...shown) }),
}));

const texts = {
  onProgressTitle: 'Uploading',
  onProgressMessage: 'video.mp4',
  onErrorTitle: 'Failed',
  onErrorMessage: 'video.mp4',
  onCancelledTitle: '',
  onCancelledMessage: '',
};

it('limits progress updates, so that Android still shows the failure', () => {
  jest.useFakeTimers();
  for (let percent = 0; percent < 50; percent += 1) {
    updateUploadNotification('a', texts, { type: 'progress', percent });
    jest.advanceTimersByTime(100);
  }
  updateUploadNotification('a', texts, { type: 'error', error: new Error() });
  expect(mockShow.mock.calls.length).toBeLessThan(10);
  expect(mockShow).toHaveBeenLastCalledWith('a', 'Failed', 'video.mp4', -1);
});
