import { fireEvent, render, screen } from '@testing-library/react-native';
import { fields } from '@/app/domain';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { FeatureField } from './FeatureField';
import { MoreFeaturesInputScreen } from './MoreFeaturesInputScreen';

test('saves an entered number and a changed switch', async () => {
  const { user_id } = server.person('broker');
  const ownListings = [...server.world.listings.values()].filter((listing) => listing.user_id === user_id);
  // Category 3 is a villa for sale, which has extra fields for areas.
  const listing = ownListings.find(({ category }) => category === 3);
  if (!listing) throw new Error('The broker has no villa');
  const params = { categoryId: listing.category, listingId: listing.id };
  await renderWithProviders(<MoreFeaturesInputScreen />, {
    as: 'broker',
    route: 'MoreFeaturesInputScreen',
    params,
  });

  const [first] = await screen.findAllByRole('switch');
  const wasOn = first?.props['aria-checked'] ?? first?.props.accessibilityState?.checked;
  fireEvent.press(first ?? screen.getByRole('switch'));
  fireEvent.changeText(screen.getByLabelText(/الداخلية/), '1250');
  fireEvent.press(screen.getByRole('button', { name: strings('submit') }));
  expect(await screen.findByText(strings('save_success'))).toBeTruthy();
  const [sent] = await server.requests('Listing.upsertListingExtendedDetails');
  expect(JSON.stringify(sent?.variables)).toContain('"internal_area":"1250"');
  expect(JSON.stringify(sent?.variables)).toContain(String(!wasOn));
});

test('shows a number that loads after its field was rendered', () => {
  const area = fields.find(({ id }) => id === 'external_area');
  if (!area) throw new Error('The field for the outdoor area is missing');
  const show = (value: number) => <FeatureField field={area} value={value} onChange={jest.fn()} />;
  render(show(0)).rerender(show(466));
  expect(screen.getByDisplayValue('466')).toBeTruthy();
});
