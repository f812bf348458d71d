/*
 * Renders the edit screen alone, with a listing whose stored values each test sets first, and
 * checks what the form shows and what the `updateList` request contains. The usual order is
 * `openForm`, then `findSave` to wait for the loaded form, then some input, then `save`, which
 * returns the data that was sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { navigationRef } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { EditListingScreen } from './EditListingScreen';

const APARTMENT_FOR_RENT = 1;

async function openForm(stored: object) {
  const { user_id } = server.person('owner');
  const ownerListing = [...server.world.listings.values()].find(
    (listing) =>
      listing.user_id === user_id && listing.category === APARTMENT_FOR_RENT && listing.status === 0,
  );
  if (!ownerListing) throw new Error('The owner has no such listing');
  // Changes the server's own record before it is loaded, so the route params and the screen's
  // later request both contain these values.
  Object.assign(ownerListing, stored);
  const listing = await getById(ownerListing.id);
  if (!listing) throw new Error('The listing was not found');
  return renderWithProviders(<EditListingScreen />, {
    as: 'owner',
    route: 'EditListingScreen',
    params: { listing },
  });
}

/**
 * Matches an enabled button, so it also waits until the form has replaced the loader and nothing
 * blocks saving.
 */
const findSave = () => screen.findByRole('button', { name: strings('save'), disabled: false });

async function save() {
  fireEvent.press(await findSave());
  // Expects exactly one request, so `save` can be called once per test.
  await waitFor(async () => expect(await server.requests('updateList')).toHaveLength(1));
  const [{ variables } = {}] = await server.requests('updateList');
  return (variables as { data: Record<string, unknown> }).data;
}

// `openForm` changes the server's data, so each test needs a fresh copy.
beforeEach(() => server.reset());

test('keeps unchanged fields, and clears a commission that is switched off', async () => {
  // Includes a 0 and a `true`, which must be sent back as they are and not dropped or turned into
  // other values.
  const unchanged = {
    rent_period: 2,
    ketchen: 0,
    imgs: ['living-1.jpg', 'kitchen-1.jpg'],
    imgs_desc: ['one', 'two'],
    show_parcel_info: true,
  };
  await openForm({
    ...unchanged,
    drainage_availability: 1,
    commission_type: 'percentage',
    commission_percentage: 3,
  });
  await findSave();
  fireEvent.press(screen.getByRole('switch', { name: strings('commission_question') }));
  const sentData = await save();
  // The commission is sent as null, not left out, so that the request says it was removed.
  expect(sentData).toMatchObject({ ...unchanged, commission_type: null, commission_percentage: null });
  expect(sentData).not.toHaveProperty('editedId');
  expect(sentData).not.toHaveProperty('drainage_availability');
});

test('shows a feature as off if the server does not return it, and sends the feature once it is switched on', async () => {
  await openForm({ drainage_availability: 1 });
  await findSave();
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('المواصفات');
  // Searching with `checked: false` is a check in itself: the switch isn't found if it is shown as
  // on.
  fireEvent.press(screen.getByRole('switch', { name: 'توفر صرف صحي', checked: false }));
  expect(await save()).toMatchObject({ drainage_availability: 1 });
});

test('saves the default rent period and tenant type of a licensed listing that has neither', async () => {
  await openForm({ rent_period: null, family: null });
  await findSave();
  expect(screen.getByLabelText(strings('yearly_price'))).toBeOnTheScreen();
  expect(await save()).toMatchObject({ rent_period: 3, family: 1 });
});

// The first case fails the whole request. The second succeeds but has no usable fields, and must
// lead to the same retry button.
test.each([
  ['response', { status: 500 }],
  ['fields', { body: '{"data":{"Listing":{"getAddingListingConfig":{"category_fields":{"fields":null}}}}}' }],
])('shows a retry button instead of the form if the category’s %s is missing', async (_, fault) => {
  // The fault applies once, so the request sent by the retry button succeeds.
  await server.fail({ match: 'getAddingListingConfig', ...fault, once: true });
  await openForm({});
  fireEvent.press(await screen.findByRole('button', { name: strings('retry') }));
  await findSave();
});

test('shows a success message but opens no screen if the user left before the change was saved', async () => {
  const releaseResponse = await server.hold('updateList');
  const { opened } = await openForm({});
  await save();
  // Replaces the route while the response is held, which stands for the user leaving the form.
  act(() => navigationRef.reset({ index: 0, routes: [{ name: 'EditListingScreen' }] }));
  await releaseResponse();
  expect(await screen.findByText(strings('refresh_ad_success'))).toBeTruthy();
  expect(opened).toEqual([]);
});
