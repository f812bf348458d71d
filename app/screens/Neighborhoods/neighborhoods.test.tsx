import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { updateDistrict } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { goBack, navigate, tap } from '@/testing/userActions';

const district = { district_id: 6, name: 'العليا', name_en: 'Al Olaya' };

const press = async (name: TranslationKey) =>
  fireEvent.press(await screen.findByRole('button', { name: strings(name) }));

async function chooseCategory() {
  await press('add');
  await tap('category');
  fireEvent.press(await screen.findByText('فيلا للبيع'));
  await press('ok');
}

test('adds and removes a district, and lists a district whose request completes after the user has gone back', async () => {
  await renderApp({ as: 'broker' });
  act(() => void appStore.dispatch(updateDistrict(district)));
  act(() => navigate('NeighborhoodScreen'));
  await screen.findByText(strings('empty_neighborhood_info'));
  await chooseCategory();
  await press('add');

  await screen.findByText(district.name);
  await press('delete');
  await press('yes');
  await screen.findByText(strings('empty_neighborhood_info'));
  await waitFor(async () =>
    expect(await server.requests('Offices.Subscription.getFavouriteDistricts')).toHaveLength(3),
  );

  await chooseCategory();
  const respond = await server.hold('setFavouriteDistrict');
  await press('add');
  goBack();
  await screen.findByText(strings('empty_neighborhood_info'));
  await respond();
  await screen.findByText(district.name);
});

async function chooseDistrict(name: string) {
  fireEvent.press(await screen.findByRole('button', { name: new RegExp(`^${strings('district')}`) }));
  fireEvent.press(await screen.findByRole('button', { name }));
}

async function reopenForm() {
  goBack();
  await chooseCategory();
}

test.each([
  ['replaced', () => chooseDistrict('الملقا')],
  ['left', reopenForm],
])('waits for the chosen district, but not for one that the user has %s', async (_, abandonChoice) => {
  await renderApp({ as: 'broker' });
  act(() => void appStore.dispatch(updateDistrict(district)));
  act(() => navigate('NeighborhoodScreen'));
  await chooseCategory();
  const countRequests = async () => (await server.requests('setFavouriteDistrict')).length;
  const countBefore = await countRequests();

  const respond = await server.hold('getDistrictInfo');
  await chooseDistrict('الياسمين');
  await press('add');
  expect(await countRequests()).toBe(countBefore);
  await abandonChoice();
  await waitFor(async () => {
    await press('add');
    expect(await countRequests()).toBe(countBefore + 1);
  });
  await respond();
});
