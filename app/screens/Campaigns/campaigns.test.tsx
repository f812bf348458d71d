import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createCampaign, getFullCampaignDetails, getSovCampaigns } from '@/app/api/campaigns';
import { getById } from '@/app/api/listing';
import { strings, type TranslationKey } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { CampaignButton } from './CampaignButton';
import { AddCampaignForm } from './creation/AddCampaignForm';
import { CampaignDetailsScreen } from './details/CampaignDetailsScreen';
import { EditCampaignForm } from './details/EditCampaignForm';
import { PreviewCampaignScreen } from './reach/PreviewCampaignScreen';
import { ReachPercentage } from './reach/ReachPercentage';

beforeEach(() => server.reset());

async function findListing() {
  const { user_id } = server.person('broker');
  const ownListing = [...server.world.listings.values()].find((listing) => listing.user_id === user_id);
  const listing = ownListing && (await getById(ownListing.id));
  if (!listing) throw new Error('The broker has no listing');
  return listing;
}
const button = (name: TranslationKey) => screen.findByRole('button', { name: strings(name) });

test('requires 10 riyals a day, creates the campaign only once after a lost response, and explains why the campaign is on hold', async () => {
  const listing = await findListing();
  await renderWithProviders(<AddCampaignForm />, {
    as: 'broker',
    route: 'AddCampaignForm',
    params: { listing },
  });
  await enterText('daily_budget', '9');
  for (const name of ['preview_appearance', 'promote_listing'] as const) {
    expect(await button(name)).toBeDisabled();
  }

  await enterText('daily_budget', '1,500');
  const promote = await button('promote_listing');
  await server.fail({ match: 'SovCampaign.create', isLost: true, once: true });
  fireEvent.press(promote);
  fireEvent.press(promote);
  await screen.findByText(strings('network_error'));
  fireEvent.press(await button('promote_listing'));
  // The wallet holds less than the daily budget.
  await screen.findByText(strings('campaign_on_hold'));
  const created = await server.requests('SovCampaign.create');
  expect(created.map(({ variables }) => variables)).toEqual([
    {
      data: {
        campaign_category: 'PROMOTED',
        daily_budget: 150000,
        end_datetime: 0,
        listing_id: listing.id,
        start_datetime: expect.any(Number),
      },
    },
  ]);
});

test('queries the reach with the radius in whole kilometers', async () => {
  const listing = await findListing();
  const params = { listing, points: 3000, startDate: Date.now(), endDate: 0 };
  await renderWithProviders(<PreviewCampaignScreen />, {
    as: 'broker',
    route: 'PreviewCampaignScreen',
    params,
  });
  fireEvent.press(await screen.findByTestId('plus'));
  await waitFor(async () => {
    const requests = await server.requests('SovCampaign.calculateViewPercentages');
    expect(requests.map(({ variables }) => (variables as { radius: number }).radius)).toEqual([2, 3]);
  });
});

test('shows a percentage without floating-point errors', () => {
  render(<ReachPercentage text="city_view_percentage" fraction={0.07} />);
  expect(screen.getByText(strings('city_view_percentage', { percentage: 7 }))).toBeTruthy();
});

test('lets the user stop a campaign that is on hold, and offers to activate it again', async () => {
  const listing = await findListing();
  const draft = { campaign_category: 'PROMOTED', start_datetime: Date.now(), end_datetime: 0 } as const;
  // Rendering any component with `as` signs the broker in.
  await renderWithProviders(<CampaignButton />, { as: 'broker' });
  const created = await createCampaign({ data: { ...draft, daily_budget: 150000, listing_id: listing.id } });
  const params = { sovCampaignId: created?.id ?? 0 };
  await renderWithProviders(<CampaignDetailsScreen />, {
    as: 'broker',
    route: 'CampaignDetailsScreen',
    params,
  });
  await screen.findByText(strings('status_ON_HOLD'));
  await tap('stop_campaign');
  await tap('confirm');
  await screen.findByText(strings('status_STOPPED'));
  expect(await button('activate_campaign')).toBeTruthy();
});

test('keeps a campaign that began long ago active after an end date is added', async () => {
  const listing = await findListing();
  await renderWithProviders(<CampaignButton />, { as: 'broker' });
  const campaignStart = {
    start_datetime: Date.now() - 30 * 86400000,
    campaign_category: 'PROMOTED',
  } as const;
  const { id } = await createCampaign({
    data: { ...campaignStart, daily_budget: 1000, listing_id: listing.id },
  });
  const campaignFullDetails = await getFullCampaignDetails(id);
  if (!campaignFullDetails) throw new Error('The campaign was not found');
  const params = { campaignFullDetails };
  await renderWithProviders(<EditCampaignForm />, { as: 'broker', route: 'EditCampaignForm', params });
  fireEvent.press(await screen.findByText(strings('specific_date')));
  await tap('edit');
  await waitFor(async () => expect(await server.requests('SovCampaign.update')).toHaveLength(1));
  const changed = (await getFullCampaignDetails(id))?.sov_campaign;
  expect(changed?.end_datetime).toBeGreaterThan(0);
  expect(changed?.status).toBe('ACTIVE');
});

test('uses the corrected budget when the campaign is submitted again after a lost response', async () => {
  const listing = await findListing();
  await renderWithProviders(<CampaignButton />, { as: 'broker' });
  const submitCampaign = (daily_budget: number) =>
    createCampaign({
      data: {
        campaign_category: 'PROMOTED',
        start_datetime: Date.now(),
        listing_id: listing.id,
        daily_budget,
      },
    });
  await server.fail({ match: 'SovCampaign.create', isLost: true, once: true });
  await expect(submitCampaign(30000)).rejects.toThrow();
  await submitCampaign(3000);
  const ownCampaigns = (await getSovCampaigns())?.list?.filter(({ listing_id }) => listing_id === listing.id);
  expect(ownCampaigns?.map(({ daily_budget }) => daily_budget)).toEqual([3000]);
});
