import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createCampaign, getFullCampaignDetails, getSovCampaigns } from '@/app/api/campaigns';
import { getById } from '@/app/api/listing';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { CampaignButton } from './CampaignButton';
import { AddCampaignForm } from './creation/AddCampaignForm';
import { CampaignDetailsScreen } from './details/CampaignDetailsScreen';
import { EditCampaignForm } from './details/EditCampaignForm';
import { PreviewCampaignScreen } from './reach/PreviewCampaignScreen';
import { ReachLine } from './reach/ReachLine';

beforeEach(() => server.reset());

async function findListing() {
  const { user_id } = server.person('broker');
  const own = [...server.world.listings.values()].find((one) => one.user_id === user_id);
  const listing = own && (await getById(own.id));
  if (!listing) throw new Error('The broker has no listing');
  return listing;
}
const button = (name: TranslationKey) => screen.findByRole('button', { name: strings(name) });

test('a campaign needs 10 riyals a day, is created once, even after a lost answer, and what it waits for is told', async () => {
  const listing = await findListing();
  await draw(<AddCampaignForm />, { as: 'broker', route: 'AddCampaignForm', params: { listing } });
  await enter('daily_budget', '9');
  for (const name of ['preview_appearance', 'promote_listing'] as const) {
    expect(await button(name)).toBeDisabled();
  }

  await enter('daily_budget', '1,500');
  const promote = await button('promote_listing');
  await server.fail({ match: 'SovCampaign.create', isLost: true, once: true });
  fireEvent.press(promote);
  fireEvent.press(promote);
  await screen.findByText(strings('network_error'));
  fireEvent.press(await button('promote_listing'));
  // The wallet holds less than that.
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

test('the reach is asked for by whole kilometres', async () => {
  const listing = await findListing();
  const params = { listing, points: 3000, startDate: Date.now(), endDate: 0 };
  await draw(<PreviewCampaignScreen />, { as: 'broker', route: 'PreviewCampaignScreen', params });
  fireEvent.press(await screen.findByTestId('plus'));
  await waitFor(async () => {
    const asked = await server.requests('SovCampaign.calculateViewPercentages');
    expect(asked.map(({ variables }) => (variables as { radius: number }).radius)).toEqual([2, 3]);
  });
});

test('a share is written without the traces of binary numbers', () => {
  render(<ReachLine text="city_view_percentage" share={0.07} />);
  expect(screen.getByText(strings('city_view_percentage', { percentage: 7 }))).toBeTruthy();
});

test('a campaign that waits for points can be stopped, and then started', async () => {
  const listing = await findListing();
  const draft = { campaign_category: 'PROMOTED', start_datetime: Date.now(), end_datetime: 0 } as const;
  // Signs in.
  await draw(<CampaignButton />, { as: 'broker' });
  const created = await createCampaign({ data: { ...draft, daily_budget: 150000, listing_id: listing.id } });
  const params = { sovCampaignId: created?.id ?? 0 };
  await draw(<CampaignDetailsScreen />, { as: 'broker', route: 'CampaignDetailsScreen', params });
  await screen.findByText(strings('status_ON_HOLD'));
  await tap('stop_campaign');
  await tap('confirm');
  await screen.findByText(strings('status_STOPPED'));
  expect(await button('activate_campaign')).toBeTruthy();
});

test('a campaign that began long ago goes on after it was given an end', async () => {
  const listing = await findListing();
  await draw(<CampaignButton />, { as: 'broker' });
  const begun = { start_datetime: Date.now() - 30 * 86400000, campaign_category: 'PROMOTED' } as const;
  const { id } = await createCampaign({ data: { ...begun, daily_budget: 1000, listing_id: listing.id } });
  const campaignFullDetails = await getFullCampaignDetails(id);
  if (!campaignFullDetails) throw new Error('It is not found');
  const params = { campaignFullDetails };
  await draw(<EditCampaignForm />, { as: 'broker', route: 'EditCampaignForm', params });
  fireEvent.press(await screen.findByText(strings('specific_date')));
  await tap('edit');
  await waitFor(async () => expect(await server.requests('SovCampaign.update')).toHaveLength(1));
  const changed = (await getFullCampaignDetails(id))?.sov_campaign;
  expect(changed?.end_datetime).toBeGreaterThan(0);
  expect(changed?.status).toBe('ACTIVE');
});

test('a budget that was corrected after a lost answer holds for the campaign', async () => {
  const listing = await findListing();
  await draw(<CampaignButton />, { as: 'broker' });
  const start = (daily_budget: number) =>
    createCampaign({
      data: {
        campaign_category: 'PROMOTED',
        start_datetime: Date.now(),
        listing_id: listing.id,
        daily_budget,
      },
    });
  await server.fail({ match: 'SovCampaign.create', isLost: true, once: true });
  await expect(start(30000)).rejects.toThrow();
  await start(3000);
  const own = (await getSovCampaigns())?.list?.filter(({ listing_id }) => listing_id === listing.id);
  expect(own?.map(({ daily_budget }) => daily_budget)).toEqual([3000]);
});
