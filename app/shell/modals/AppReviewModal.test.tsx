import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { openGlobalModal, openTimesKey } from '@/app/state';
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
])('$stars stars with the comment "$comment" leave $openTimes starts', async (answer) => {
  jest.spyOn(console, 'info').mockImplementation();
  await setInStorage(openTimesKey, 7);
  createAppStore().dispatch(openGlobalModal({ type: 'app-review' }));
  render(
    <Provider store={appStore}>
      <AppReviewModal />
    </Provider>,
  );
  fireEvent.press(screen.getAllByRole('radio')[answer.stars - 1] as never);
  if (answer.comment) {
    fireEvent.changeText(screen.getByPlaceholderText(strings('enter_here')), answer.comment);
  }
  fireEvent.press(screen.getByRole('button', { name: strings('review') }));

  expect(appStore.getState().general.isGlobalModalOpen).toBe(false);
  expect(await getFromStorage(openTimesKey)).toBe(answer.openTimes);
  expect(showDialog).toHaveBeenCalledTimes(answer.stars === 5 ? 1 : 0);
});
