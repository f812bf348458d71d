import { act, fireEvent, screen } from '@testing-library/react-native';
import { fetchDistrictRate } from '@/app/api/stats';
import { appStore } from '@/app/core/store';
import { refreshPlusStats, refreshStats, updateCategory } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { getQuarter, getQuarterTimeName, getTimeName } from './periods';
import { DistrictRatingScreen } from './rating/DistrictRatingScreen';
import { StatsModal } from './StatsModal';

test.each([
  ['1-2026', 'النصف الأول', 'الربع الأول من 2026'],
  ['2-2023', 'النصف الثاني', 'الربع الثاني من 2023'],
  ['5-2023', 'النصف الثاني', undefined],
  ['', 'النصف الثاني', undefined],
])('formats the period "%s" as the half-year %s and the quarter %s', (code, half, quarter) => {
  expect([getTimeName(code), getQuarterTimeName(code)]).toEqual([half, quarter]);
});

test.each([
  ['2026-03-15', 1],
  ['2026-04-01', 2],
  ['2026-12-31', 4],
])('assigns %s to quarter %d', (day, quarter) => {
  expect(getQuarter(new Date(`${day}T12:00`))).toBe(quarter);
});

const period = (order: number, price: number) => ({
  time_range: `${order}-2025`,
  year: 2025,
  order,
  count: 1,
  price,
});
const tabs = () =>
  screen.getAllByRole('radio').map((tab) => tab.props.accessibilityLabel ?? tab.props['aria-label']);

test('shows average prices only for categories where they are meaningful, the newest first', async () => {
  await renderWithProviders(<StatsModal />);
  const stats = { name: '', district_id: 6, values: [period(1, 1000), period(2, 2000)] };
  const plusStats = { ...stats, values: [period(3, 3000), period(1, 1000), period(2, 2000)] };
  act(() => {
    appStore.dispatch(updateCategory({ category: 4 }));
    appStore.dispatch(refreshStats({ stats }));
    appStore.dispatch(refreshPlusStats({ plusStats }));
  });
  expect(tabs()).toEqual([strings('rating'), strings('moj_stats')]);

  act(() => appStore.dispatch(updateCategory({ category: 3 })));
  await tap('average_prices', 'radio');
  const prices = () => screen.getAllByText(/ ريال$/).map(({ props }) => props.children);
  expect(prices()).toEqual(['2,000 ريال', '1,000 ريال']);
  await tap('yearly_quarter', 'radio');
  expect(prices()).toEqual(['3,000 ريال', '2,000 ريال', '1,000 ريال']);
});

test('saves a district rating on the server', async () => {
  const params = { districtId: 6, districtName: '%D8%A7%D9%84%D8%B9%D9%84%D9%8A%D8%A7' };
  await renderWithProviders(<DistrictRatingScreen />, {
    as: 'seeker',
    route: 'DistrictRatingScreen',
    params,
  });
  expect(screen.getByText('قيم حي العليا')).toBeTruthy();
  fireEvent.press(screen.getByRole('radio', { name: strings('district_rating_water_false') }));
  fireEvent.changeText(screen.getByPlaceholderText(strings('enter_here')), 'هادئ');
  await tap('submit');
  await screen.findByText(strings('district_rating_submit_successfully'));

  const rate = await fetchDistrictRate({ district_id: 6, offset: 0 });
  expect(rate?.list?.[0]).toMatchObject({ rate: 1, comment: 'هادئ', water: false, general_issues: true });
});

test('keeps the form open when a rating is refused', async () => {
  const body = JSON.stringify({ data: { User: { addDistrictRating: false } } });
  await server.fail({ match: 'User.addDistrictRating', body });
  const params = { districtId: 6 };
  await renderWithProviders(<DistrictRatingScreen />, {
    as: 'seeker',
    route: 'DistrictRatingScreen',
    params,
  });
  await tap('submit');
  expect(await screen.findByText(strings('error_something_wrong'))).toBeTruthy();
  expect(screen.queryByText(strings('district_rating_submit_successfully'))).toBeNull();
});
