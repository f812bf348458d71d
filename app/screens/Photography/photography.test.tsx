import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import type { RouteParams } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { VirtualTourScreen } from './VirtualTourScreen';

const PRICE = 'getVirtualTourGetAreaAndPrice';

beforeEach(() => server.reset());

async function ownListing() {
  const { user_id } = server.person('owner');
  const own = [...server.world.listings.values()].find((one) => one.user_id === user_id);
  const listing = own && (await getById(own.id));
  if (!listing) throw new Error('The owner has no listing');
  return listing;
}

const type = (area: string) => fireEvent.changeText(screen.getByLabelText(`${strings('land_area')} *`), area);
const nextButton = () => screen.getByRole('button', { name: strings('next') });
const next = () => fireEvent.press(nextButton());

/** The page after the map. */
async function openDetails() {
  const listing = await ownListing();
  const params = { listing, virtualTour: { transaction_type: 46 } };
  const { opened } = await draw(<VirtualTourScreen />, { as: 'owner', route: 'VirtualTourScreen', params });
  await tap('next');
  await screen.findByText(`${strings('land_area')} *`);
  await waitFor(() => expect(nextButton()).toBeEnabled());
  return { listing, opened };
}

test('pressed twice, one tour is ordered and paid for at the price that was shown', async () => {
  const { listing, opened } = await openDetails();
  type('15');
  type('150');
  await screen.findByText(`225 ${strings('riyals')}`);
  next();
  next();
  type('1500');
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

test('whoever comes back from the payment pays for the same order, until the form is changed', async () => {
  const { opened } = await openDetails();
  const pay = async (area: string) => {
    type(area);
    await waitFor(() => expect(nextButton()).toBeEnabled());
    const before = opened.length;
    next();
    await waitFor(() => expect(opened).toHaveLength(before + 1));
    return opened.at(-1) as { name: string; params: RouteParams['PaymentMethodScreen'] };
  };
  const requests = [await pay('150'), await pay('160'), await pay('150'), await pay('160')];
  expect(requests.map(({ params }) => params.pkg.other)).toEqual(
    [900, 901, 900, 901].map((request_id) => ({ request_id })),
  );
  requests[1]?.params.onPaid?.();
  expect((await pay('160')).name).toBe('PaymentSuccessScreen');
});

test('without a price nothing is ordered, and the next press asks for it again', async () => {
  const { opened } = await openDetails();
  const errors = () => screen.queryAllByText(strings('field_error_required')).length;
  fireEvent.press(screen.getByTestId('minus'));
  type('-200');
  next();
  await waitFor(() => expect(errors()).toBe(2));
  type('200');
  await waitFor(() => expect(errors()).toBe(1));

  await server.fail({ match: PRICE, status: 500, once: true });
  await server.fail({ match: PRICE, status: 500, once: true });
  fireEvent.press(screen.getByTestId('plus'));
  await waitFor(async () => expect(await server.requests(PRICE)).toHaveLength(1));
  await waitFor(() => expect(nextButton()).toBeEnabled());
  next();
  await waitFor(async () => expect(await server.requests(PRICE)).toHaveLength(2));
  expect(await server.requests('createVirtualTour')).toEqual([]);

  await waitFor(() => expect(nextButton()).toBeEnabled());
  next();
  await waitFor(() => expect(opened).toHaveLength(1));
});

test('no payment opens over the map, to which the user has gone back', async () => {
  const { opened } = await openDetails();
  type('150');
  await screen.findByText(`225 ${strings('riyals')}`);
  const order = await server.hold('createVirtualTour');
  next();
  await waitFor(async () => expect(await server.requests('createVirtualTour')).toHaveLength(1));
  fireEvent.press(screen.getByText(strings('back')));
  await order();
  expect(opened).toEqual([]);
});
