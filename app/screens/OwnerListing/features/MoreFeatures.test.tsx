import { fireEvent, render, screen } from '@testing-library/react-native';
import { fields } from '@/app/domain';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { FeatureField } from './FeatureField';
import { MoreFeaturesInputScreen } from './MoreFeaturesInputScreen';

test('what was typed and switched on is taken by the server', async () => {
  const { user_id } = server.person('broker');
  const own = [...server.world.listings.values()].filter((listing) => listing.user_id === user_id);
  // A villa for sale has areas of its own.
  const listing = own.find(({ category }) => category === 3);
  if (!listing) throw new Error('The broker has no villa');
  const params = { categoryId: listing.category, listingId: listing.id };
  await draw(<MoreFeaturesInputScreen />, { as: 'broker', route: 'MoreFeaturesInputScreen', params });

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

test('a number that comes after its field is shown there', () => {
  const area = fields.find(({ id }) => id === 'external_area');
  if (!area) throw new Error('No listing tells its outer area');
  const show = (value: number) => <FeatureField field={area} value={value} onChange={jest.fn()} />;
  render(show(0)).rerender(show(466));
  expect(screen.getByDisplayValue('466')).toBeTruthy();
});
