import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import type { RouteParams } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { VirtualTourScreen } from './VirtualTourScreen';

const PRICE = 'getVirtualTourGetAreaAndPrice';

beforeEach(() => server.reset());

async function getOwnerListing() {
  const { user_id } = server.person('owner');
  const stored = [...server.world.listings.values()].find((item) => item.user_id === user_id);
  const listing = stored && (await getById(stored.id));
  if (!listing) throw new Error('The owner has no listing');
  return listing;
}

const enterArea = (area: string) =>
  fireEvent.changeText(screen.getByLabelText(`${strings('land_area')} *`), area);
const getNextButton = () => screen.getByRole('button', { name: strings('next') });
const pressNext = () => fireEvent.press(getNextButton());

/** Opens the order form, which follows the map. */
async function openDetails() {
  const listing = await getOwnerListing();
  const params = { listing, virtualTour: { transaction_type: 46 } };
  const { opened } = await renderWithProviders(<VirtualTourScreen />, {
    as: 'owner',
    route: 'VirtualTourScreen',
    params,
  });
  await tap('next');
  await screen.findByText(`${strings('land_area')} *`);
  await waitFor(() => expect(getNextButton()).toBeEnabled());
  return { listing, opened };
}

test('orders one tour at the shown price when "Next" is pressed twice', async () => {
  const { listing, opened } = await openDetails();
  enterArea('15');
  enterArea('150');
  await screen.findByText(`225 ${strings('riyals')}`);
  pressNext();
  pressNext();
  enterArea('1500');
  await waitFor(() => expect(opened).toHaveLength(1));
  const [order, ...more] = await server.requests('createVirtualTour');
  expect(more).toEqual([]);
  expect(order?.variables).toEqual({
    data: { listing_id: listing.id, location: listing.location, land_area: 150, floors: 1 },
  });
  expect(opened[0]).toMatchObject({
    name: 'PaymentMethodScreen',
    params: { pkg: { value: 225, type_id: 46, other: { request_id: 900 } } },
  });
});

test('reuses the order when the user returns from the payment, unless the form has changed', async () => {
  const { opened } = await openDetails();
  const pay = async (area: string) => {
    enterArea(area);
    await waitFor(() => expect(getNextButton()).toBeEnabled());
    const openedBefore = opened.length;
    pressNext();
    await waitFor(() => expect(opened).toHaveLength(openedBefore + 1));
    return opened.at(-1) as { name: string; params: RouteParams['PaymentMethodScreen'] };
  };
  const requests = [await pay('150'), await pay('160'), await pay('150'), await pay('160')];
  expect(requests.map(({ params }) => params.pkg.other)).toEqual(
    [900, 901, 900, 901].map((request_id) => ({ request_id })),
  );
  requests[1]?.params.onPaid?.();
  expect((await pay('160')).name).toBe('PaymentSuccessScreen');
});

test('orders nothing without a price, and fetches the price again on the next press', async () => {
  const { opened } = await openDetails();
  const errors = () => screen.queryAllByText(strings('field_error_required')).length;
  fireEvent.press(screen.getByTestId('minus'));
  enterArea('-200');
  pressNext();
  await waitFor(() => expect(errors()).toBe(2));
  enterArea('200');
  await waitFor(() => expect(errors()).toBe(1));

  await server.fail({ match: PRICE, status: 500, once: true });
  await server.fail({ match: PRICE, status: 500, once: true });
  fireEvent.press(screen.getByTestId('plus'));
  await waitFor(async () => expect(await server.requests(PRICE)).toHaveLength(1));
  await waitFor(() => expect(getNextButton()).toBeEnabled());
  pressNext();
  await waitFor(async () => expect(await server.requests(PRICE)).toHaveLength(2));
  expect(await server.requests('createVirtualTour')).toEqual([]);

  await waitFor(() => expect(getNextButton()).toBeEnabled());
  pressNext();
  await waitFor(() => expect(opened).toHaveLength(1));
});

test('does not open the payment when the user has gone back to the map', async () => {
  const { opened } = await openDetails();
  enterArea('150');
  await screen.findByText(`225 ${strings('riyals')}`);
  const releaseResponse = await server.hold('createVirtualTour');
  pressNext();
  await waitFor(async () => expect(await server.requests('createVirtualTour')).toHaveLength(1));
  fireEvent.press(screen.getByText(strings('back')));
  await releaseResponse();
  expect(opened).toEqual([]);
});
