import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';

test('the rating of a second district stays when the first one is taken', async () => {
  await startClient({ as: 'seeker' });
  act(() => navigate('DistrictRatingScreen', { districtId: 6 }));
  const take = await server.hold('User.addDistrictRating');
  await tap('submit');
  act(() => navigate('DistrictRatingScreen', { districtId: 8 }));
  fireEvent.changeText(await screen.findByPlaceholderText(strings('enter_here')), 'هادئ');
  await take();
  await screen.findByText(strings('district_rating_submit_successfully'));
  expect(screen.getByDisplayValue('هادئ')).toBeTruthy();
  const open = navigationRef.getRootState()?.routes.map(({ params }) => params);
  expect(open).toEqual([undefined, { districtId: 8 }]);
});
