import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { navigationRef } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { EditListingScreen } from './EditListingScreen';

const APARTMENT_FOR_RENT = 1;

async function edit(stored: object) {
  const { user_id } = server.person('owner');
  const own = [...server.world.listings.values()].find(
    (one) => one.user_id === user_id && one.category === APARTMENT_FOR_RENT && one.status === 0,
  );
  if (!own) throw new Error('The owner has no such listing');
  Object.assign(own, stored);
  const listing = await getById(own.id);
  if (!listing) throw new Error('It is not found');
  return draw(<EditListingScreen />, { as: 'owner', route: 'EditListingScreen', params: { listing } });
}

const findSave = () => screen.findByRole('button', { name: strings('save'), disabled: false });

async function save() {
  fireEvent.press(await findSave());
  await waitFor(async () => expect(await server.requests('updateList')).toHaveLength(1));
  const [{ variables } = {}] = await server.requests('updateList');
  return (variables as { data: Record<string, unknown> }).data;
}

beforeEach(() => server.reset());

test('what nobody touched stays, and a commission that is taken back is cleared', async () => {
  const kept = {
    rent_period: 2,
    ketchen: 0,
    imgs: ['living-1.jpg', 'kitchen-1.jpg'],
    imgs_desc: ['one', 'two'],
    show_parcel_info: true,
  };
  await edit({ ...kept, drainage_availability: 1, commission_type: 'percentage', commission_percentage: 3 });
  await findSave();
  fireEvent.press(screen.getByRole('switch', { name: strings('commission_question') }));
  const sent = await save();
  expect(sent).toMatchObject({ ...kept, commission_type: null, commission_percentage: null });
  expect(sent).not.toHaveProperty('editedId');
  expect(sent).not.toHaveProperty('drainage_availability');
});

test('what no listing tells is off under its features, and sent once it was switched on', async () => {
  await edit({ drainage_availability: 1 });
  await findSave();
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('المواصفات');
  fireEvent.press(screen.getByRole('switch', { name: 'توفر صرف صحي', checked: false }));
  expect(await save()).toMatchObject({ drainage_availability: 1 });
});

test('a licensed rent, without a period or tenants, is saved as the page shows it', async () => {
  await edit({ rent_period: null, family: null });
  await findSave();
  expect(screen.getByLabelText(strings('yearly_price'))).toBeOnTheScreen();
  expect(await save()).toMatchObject({ rent_period: 3, family: 1 });
});

test.each([
  ['answer', { status: 500 }],
  ['fields', { body: '{"data":{"Listing":{"getAddingListingConfig":{"category_fields":{"fields":null}}}}}' }],
])('without the %s of the category nothing can be saved, and it is asked for again', async (_, fault) => {
  await server.fail({ match: 'getAddingListingConfig', ...fault, once: true });
  await edit({});
  fireEvent.press(await screen.findByRole('button', { name: strings('retry') }));
  await findSave();
});

test('who has left the page when the change is stored is told, and stays', async () => {
  const store = await server.hold('updateList');
  const { opened } = await edit({});
  await save();
  act(() => navigationRef.reset({ index: 0, routes: [{ name: 'EditListingScreen' }] }));
  await store();
  expect(await screen.findByText(strings('refresh_ad_success'))).toBeTruthy();
  expect(opened).toEqual([]);
});
