import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { currentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { goBack, navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';

test('whoever goes back from the preview to the form leaves it too once the campaign is there', async () => {
  const { user_id } = server.person('broker');
  const own = [...server.world.listings.values()].find((one) => one.user_id === user_id);
  await startClient({ as: 'broker' });
  const listing = own && (await getById(own.id));
  if (!listing) throw new Error('The broker has no listing');
  act(() => navigate('AddCampaignForm', { listing }));
  await tap('preview_appearance');
  await screen.findByText(strings('preview_appearance_for_users'));

  const create = await server.hold('SovCampaign.create');
  const [promote] = screen.getAllByRole('button', { name: strings('promote_listing') }).slice(-1);
  fireEvent.press(promote as NonNullable<typeof promote>);
  await goBack();
  await create();
  await waitFor(() => expect(currentScreen()).toBe('MapScreen'));

  // The same campaign, to be changed: its preview stays.
  const [startDate = 0] = (await server.requests('SovCampaign.create')).map(
    ({ variables }) => (variables as { data: { start_datetime: number } }).data.start_datetime,
  );
  const terms = { points: 5000, startDate, endDate: 0 };
  act(() => navigate('PreviewCampaignScreen', { listing, sovCampaignId: 1, ...terms }));
  await tap('edit');
  await waitFor(async () => expect(await server.requests('SovCampaign.update')).toHaveLength(1));
});
