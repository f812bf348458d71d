import { fireEvent, screen } from '@testing-library/react-native';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import '@/testing/server';
import { Commission } from './Commission';

test('a percentage is kept as a number, whichever keyboard it is typed with', async () => {
  await draw(<Commission errors={{}} />);
  fireEvent.press(screen.getByRole('switch', { name: strings('commission_question') }));
  const kept = (typed: string) => {
    fireEvent.changeText(screen.getByLabelText(strings('commission_percentage')), typed);
    return appStore.getState().newListing.commission_percentage;
  };
  expect(['٢٫٥', '2,5', '2.', ' 2.5 %', '1.2.3', 'two', ''].map(kept)).toEqual([
    '2.5',
    '2.5',
    '2.',
    '2.5',
    '1.2',
    '',
    '',
  ]);
});
