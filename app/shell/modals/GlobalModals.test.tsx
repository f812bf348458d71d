import { act, screen, waitFor } from '@testing-library/react-native';
import { navigate, navigationRef, resetToMap } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { closeGlobalModal, openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';

test('a modal closes with the screen that it was opened over', async () => {
  await startClient();
  act(() => appStore.dispatch(openGlobalModal({ type: 'search' })));
  expect(await screen.findByText(strings('reset_search'))).toBeTruthy();

  act(resetToMap);
  await waitFor(() => expect(appStore.getState().general.isGlobalModalOpen).toBe(false));
  expect(screen.queryByText(strings('reset_search'))).toBeNull();
});

test('a modal waits below the next page, whatever is opened and closed there', async () => {
  await startClient();
  act(() => appStore.dispatch(openGlobalModal({ type: 'search' })));
  const search = await screen.findByText(strings('reset_search'));

  act(() => navigate('ServicesScreen'));
  act(() => appStore.dispatch(openGlobalModal({ type: 'app-review' })));
  await screen.findByText(strings('app_evaluation_title'));
  act(() => appStore.dispatch(closeGlobalModal()));
  act(() => navigationRef.goBack());
  expect(search).toBeVisible();

  act(() => appStore.dispatch(closeGlobalModal()));
  expect(screen.queryByText(strings('reset_search'))).toBeNull();
});
