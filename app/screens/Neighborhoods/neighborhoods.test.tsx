import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { updateDistrict } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { startClient } from '@/testing/client';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';

const press = async (name: TranslationKey) =>
  fireEvent.press(await screen.findByRole('button', { name: strings(name) }));

test('an office follows the district that it searches, until it removes it', async () => {
  await startClient({ as: 'broker' });
  const district = { district_id: 6, name: 'العليا', name_en: 'Al Olaya' };
  act(() => void appStore.dispatch(updateDistrict(district)));
  act(() => navigate('NeighborhoodScreen'));
  await screen.findByText(strings('empty_neighborhood_info'));
  await press('add');
  await tap('category');
  fireEvent.press(await screen.findByText('فيلا للبيع'));
  await press('ok');
  await press('add');

  await screen.findByText(district.name);
  await press('delete');
  await press('yes');
  await screen.findByText(strings('empty_neighborhood_info'));
  await waitFor(async () =>
    expect(await server.requests('Offices.Subscription.getFavouriteDistricts')).toHaveLength(3),
  );
});
