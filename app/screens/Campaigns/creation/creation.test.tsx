import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { currentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { goBack, navigate, tap } from '@/testing/userActions';

test('closes the form when the campaign is created after the user went back from the preview', async () => {
  const { user_id } = server.person('broker');
  const ownListing = [...server.world.listings.values()].find((candidate) => candidate.user_id === user_id);
  await renderApp({ as: 'broker' });
  const listing = ownListing && (await getById(ownListing.id));
  if (!listing) throw new Error('The broker has no listing');
  act(() => navigate('AddCampaignForm', { listing }));
  await tap('preview_appearance');
  await screen.findByText(strings('preview_appearance_for_users'));

  const releaseResponse = await server.hold('SovCampaign.create');
  const [promote] = screen.getAllByRole('button', { name: strings('promote_listing') }).slice(-1);
  fireEvent.press(promote as NonNullable<typeof promote>);
  await goBack();
  await releaseResponse();
  await waitFor(() => expect(currentScreen()).toBe('MapScreen'));

  // Editing the same campaign: its preview stays open.
  const [startDate = 0] = (await server.requests('SovCampaign.create')).map(
    ({ variables }) => (variables as { data: { start_datetime: number } }).data.start_datetime,
  );
  const settings = { points: 5000, startDate, endDate: 0 };
  act(() => navigate('PreviewCampaignScreen', { listing, sovCampaignId: 1, ...settings }));
  await tap('edit');
  await waitFor(async () => expect(await server.requests('SovCampaign.update')).toHaveLength(1));
});
