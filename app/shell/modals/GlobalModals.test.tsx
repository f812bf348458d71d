import { act, screen, waitFor } from '@testing-library/react-native';
import { resetToMap } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { openGlobalModal } from '@/app/state';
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
