import { screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { SearchLandPlanModal } from './SearchLandPlanModal';

test('a plot that is found after the search was given up moves no map', async () => {
  const onLocationUpdate = jest.fn();
  await draw(<SearchLandPlanModal visible onDismiss={jest.fn()} onLocationUpdate={onLocationUpdate} />, {
    as: 'owner',
  });
  const search = async () => {
    await enter('plan_no', '1014');
    await enter('parcel_no', '1');
    await tap('select');
  };
  const find = await server.hold('GISServices.find');
  await search();
  await waitFor(() => expect(screen.queryByLabelText(strings('plan_no'))).not.toBeOnTheScreen());
  await tap('cancel');
  await find();
  await screen.findByLabelText(strings('plan_no'));
  expect(onLocationUpdate).not.toHaveBeenCalled();
  await search();
  await waitFor(() => expect(onLocationUpdate).toHaveBeenCalledTimes(1));
});
