import { act, screen } from '@testing-library/react-native';
import { openFromOutside, openOnTop } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { switchMapModeAndResetSearch, updateCategory, updateSingleFilter } from '@/app/state';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { enterText, goBack, navigate, tap } from '@/testing/userActions';

test('keeps the search of a new request when a link opens another map', async () => {
  await renderApp({ as: 'seeker' });
  const { dispatch } = appStore;
  act(() => {
    dispatch(switchMapModeAndResetSearch('for_rent'));
    dispatch(updateCategory({ category: 1 }));
    dispatch(updateSingleFilter({ key: 'beds', value: 3 }));
    navigate('NewOrderSelectLocation');
  });
  await tap('next');
  await enterText('description', 'quiet');
  act(() =>
    openFromOutside(() => {
      openOnTop('MapScreen');
      dispatch(switchMapModeAndResetSearch('daily_rent'));
    }),
  );
  goBack();
  // The daily rent search of the link must be gone.
  expect(appStore.getState().filter.dailyRentFilter).toBeUndefined();
  await tap('back');
  await tap('next');
  await tap('submit');
  await screen.findByText(strings('subscribed_success'));
  const [sentRequest] = await server.requests('User.createSearch');
  expect(sentRequest?.variables).toMatchObject({ category: 1, where: { beds: { eq: 3 } } });
});

test('does not use a daily rent search for a new request', async () => {
  await renderApp({ as: 'seeker' });
  act(() => {
    appStore.dispatch(switchMapModeAndResetSearch('daily_rent'));
    navigate('NewOrderScreen');
  });
  await tap('next');
  await tap('next');
  await tap('submit');
  await screen.findByText(strings('subscribed_success'));
  const sentRequest = (await server.requests('User.createSearch')).at(-1);
  expect(sentRequest?.variables).toMatchObject({ category: -1 });
});

test('disables the first steps of a request while the last step is sending', async () => {
  await renderApp({ as: 'seeker' });
  act(() => navigate('NewOrderSelectLocation'));
  await tap('next');
  const release = await server.hold('createSearch');
  await tap('submit');
  goBack();
  const partners = { name: strings('allow_third_party') };
  await screen.findByRole('switch', { ...partners, disabled: true });
  // Opening the last step again would send a second request, so the button is disabled.
  screen.getByRole('button', { name: strings('next'), disabled: true });
  await release();
  await screen.findByText(strings('subscribed_success'));
});
