import { fireEvent, screen } from '@testing-library/react-native';
import { FieldSpots } from '@/app/components/form';
import { formatListingInput } from '@/app/domain';
import { draftOf } from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import '@/testing/server';
import { Commission } from './Commission';

test('a percentage is sent as a number, whichever keyboard it is typed with', async () => {
  await draw(<Commission errors={{}} spots={new FieldSpots()} />);
  fireEvent.press(screen.getByRole('switch', { name: strings('commission_question') }));
  const sent = (typed: string) => {
    fireEvent.changeText(screen.getByLabelText(strings('commission_percentage')), typed);
    return formatListingInput(draftOf('request').read()).commission_percentage;
  };
  expect(['٢٫٥', ' 2.5', '2.', '1.2.3', 'two', ''].map(sent)).toEqual([2.5, 2.5, 2, null, null, null]);
});
