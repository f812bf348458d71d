import { act, screen, waitFor } from '@testing-library/react-native';
import { navigate, navigationRef, resetToMap } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { closeGlobalModal, openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { globalModals } from './modals';

test('a modal that failed to load opens at the next attempt, even if the user left the screen meanwhile', async () => {
  await renderApp();
  let fail = () => {};
  const load = jest.spyOn(globalModals.search, 'load').mockImplementationOnce(
    () =>
      new Promise((_, reject) => {
        fail = () => reject(new Error('offline'));
      }),
  );
  act(() => appStore.dispatch(openGlobalModal({ type: 'search' })));
  await waitFor(() => expect(load).toHaveBeenCalledTimes(1));
  act(() => navigate('ServicesScreen'));
  await act(async () => fail());
  act(() => navigationRef.goBack());
  act(() => appStore.dispatch(openGlobalModal({ type: 'search' })));
  await screen.findByText(strings('reset_search'));
});

test('a modal closes together with the screen on which it was opened', async () => {
  await renderApp();
  act(() => appStore.dispatch(openGlobalModal({ type: 'search' })));
  expect(await screen.findByText(strings('reset_search'))).toBeTruthy();

  act(resetToMap);
  await waitFor(() => expect(appStore.getState().general.isGlobalModalOpen).toBe(false));
  expect(screen.queryByText(strings('reset_search'))).toBeNull();
});

test('a modal stays open on its screen while the next screen opens and closes its own modal', async () => {
  await renderApp();
  act(() => appStore.dispatch(openGlobalModal({ type: 'search' })));
  const search = await screen.findByText(strings('reset_search'));

  act(() => navigate('ServicesScreen'));
  act(() => appStore.dispatch(openGlobalModal({ type: 'app-review' })));
  await screen.findByLabelText(strings('app_evaluation_title'));
  act(() => appStore.dispatch(closeGlobalModal()));
  act(() => navigationRef.goBack());
  expect(search).toBeVisible();

  act(() => appStore.dispatch(closeGlobalModal()));
  expect(screen.queryByText(strings('reset_search'))).toBeNull();
});
