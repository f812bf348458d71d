import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { updateDistrict } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { startClient } from '@/testing/client';
import { goBack, navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';

const press = async (name: TranslationKey) =>
  fireEvent.press(await screen.findByRole('button', { name: strings(name) }));

async function choose() {
  await press('add');
  await tap('category');
  fireEvent.press(await screen.findByText('فيلا للبيع'));
  await press('ok');
}

test('an office follows a district until it removes it, and finds one that it did not wait for', async () => {
  await startClient({ as: 'broker' });
  const district = { district_id: 6, name: 'العليا', name_en: 'Al Olaya' };
  act(() => void appStore.dispatch(updateDistrict(district)));
  act(() => navigate('NeighborhoodScreen'));
  await screen.findByText(strings('empty_neighborhood_info'));
  await choose();
  await press('add');

  await screen.findByText(district.name);
  await press('delete');
  await press('yes');
  await screen.findByText(strings('empty_neighborhood_info'));
  await waitFor(async () =>
    expect(await server.requests('Offices.Subscription.getFavouriteDistricts')).toHaveLength(3),
  );

  await choose();
  const add = await server.hold('setFavouriteDistrict');
  await press('add');
  goBack();
  await screen.findByText(strings('empty_neighborhood_info'));
  await add();
  await screen.findByText(district.name);
});
