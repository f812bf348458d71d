import { screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { SearchLandPlanModal } from './SearchLandPlanModal';

test('does not move the map if the search was cancelled before its result arrived', async () => {
  const onLocationUpdate = jest.fn();
  await renderWithProviders(
    <SearchLandPlanModal visible onDismiss={jest.fn()} onLocationUpdate={onLocationUpdate} />,
    {
      as: 'owner',
    },
  );
  const search = async () => {
    await enterText('plan_no', '1014');
    await enterText('parcel_no', '1');
    await tap('select');
  };
  const releaseResponse = await server.hold('GISServices.find');
  await search();
  await waitFor(() => expect(screen.queryByLabelText(strings('plan_no'))).not.toBeOnTheScreen());
  await tap('cancel');
  await releaseResponse();
  await screen.findByLabelText(strings('plan_no'));
  expect(onLocationUpdate).not.toHaveBeenCalled();
  await search();
  await waitFor(() => expect(onLocationUpdate).toHaveBeenCalledTimes(1));
});
