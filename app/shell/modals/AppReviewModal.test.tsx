import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { appOpenCountKey, openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { createAppStore } from '../store';
import { AppReviewModal } from './AppReviewModal';

jest.mock('@/ui-kit', () => ({ ...jest.requireActual('@/ui-kit'), showDialog: jest.fn() }));
const { showDialog } = jest.requireMock('@/ui-kit');

test.each([
  { stars: 2, comment: 'ok', openTimes: 7 },
  { stars: 2, comment: 'slow', openTimes: 1 },
  { stars: 4, comment: '', openTimes: 1 },
  { stars: 5, comment: '', openTimes: 7 },
])('$stars stars and the comment "$comment" set the start count to $openTimes', async (review) => {
  jest.spyOn(console, 'info').mockImplementation();
  await setInStorage(appOpenCountKey, 7);
  createAppStore().dispatch(openGlobalModal({ type: 'app-review' }));
  render(
    <Provider store={appStore}>
      <AppReviewModal />
    </Provider>,
  );
  fireEvent.press(screen.getAllByRole('radio')[review.stars - 1] as never);
  if (review.comment) {
    fireEvent.changeText(screen.getByPlaceholderText(strings('enter_here')), review.comment);
  }
  fireEvent.press(screen.getByRole('button', { name: strings('review') }));

  expect(appStore.getState().general.isGlobalModalOpen).toBe(false);
  expect(await getFromStorage(appOpenCountKey)).toBe(review.openTimes);
  expect(showDialog).toHaveBeenCalledTimes(review.stars === 5 ? 1 : 0);
});
