import { act, screen } from '@testing-library/react-native';
import { openFromOutside, openOnTop } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { enterMapMode, updateCategory, updateSingleFilter } from '@/app/state';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { enter, goBack, navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';

test('a request is not made of the search of a map that a link has opened meanwhile', async () => {
  await startClient({ as: 'seeker' });
  const { dispatch } = appStore;
  act(() => {
    dispatch(enterMapMode('for_rent'));
    dispatch(updateCategory({ category: 1 }));
    dispatch(updateSingleFilter({ key: 'beds', value: 3 }));
    navigate('NewOrderSelectLocation');
  });
  await tap('next');
  await enter('description', 'quiet');
  act(() =>
    openFromOutside(() => {
      openOnTop('MapScreen');
      dispatch(enterMapMode('daily_rent'));
    }),
  );
  goBack();
  // Its own search would go on asking for nights.
  expect(appStore.getState().filter.dailyRentFilter).toBeUndefined();
  await tap('back');
  await tap('next');
  await tap('submit');
  await screen.findByText(strings('subscribed_success'));
  const [asked] = await server.requests('User.createSearch');
  expect(asked?.variables).toMatchObject({ category: 1, where: { beds: { eq: 3 } } });
});

test('a request for a home is not made of a search by the day', async () => {
  await startClient({ as: 'seeker' });
  act(() => {
    appStore.dispatch(enterMapMode('daily_rent'));
    navigate('NewOrderScreen');
  });
  await tap('next');
  await tap('next');
  await tap('submit');
  await screen.findByText(strings('subscribed_success'));
  const asked = (await server.requests('User.createSearch')).at(-1);
  expect(asked?.variables).toMatchObject({ category: -1 });
});

test('the first pages of a request are held while the last one sends what they show', async () => {
  await startClient({ as: 'seeker' });
  act(() => navigate('NewOrderSelectLocation'));
  await tap('next');
  const release = await server.hold('createSearch');
  await tap('submit');
  goBack();
  const partners = { name: strings('allow_third_party') };
  await screen.findByRole('switch', { ...partners, disabled: true });
  // The last page would open anew, and send a second request.
  screen.getByRole('button', { name: strings('next'), disabled: true });
  await release();
  await screen.findByText(strings('subscribed_success'));
});
