/*
 * Opens the rating form for a second district while the first one is still being saved. The late
 * success must close the first form and leave the second with its text.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { navigate, tap } from '@/testing/userActions';

test('keeps the open rating of a second district when the first rating has been saved', async () => {
  await renderApp({ as: 'seeker' });
  act(() => navigate('DistrictRatingScreen', { districtId: 6 }));
  // Holds the response, so the first rating is still pending when district 8 opens.
  const releaseResponse = await server.hold('User.addDistrictRating');
  await tap('submit');
  act(() => navigate('DistrictRatingScreen', { districtId: 8 }));
  fireEvent.changeText(await screen.findByPlaceholderText(strings('enter_here')), 'هادئ');
  await releaseResponse();
  await screen.findByText(strings('district_rating_submit_successfully'));
  expect(screen.getByDisplayValue('هادئ')).toBeTruthy();
  const openParams = navigationRef.getRootState()?.routes.map(({ params }) => params);
  // District 6 is gone from the routes, although it wasn't the screen on top.
  expect(openParams).toEqual([undefined, { districtId: 8 }]);
});
