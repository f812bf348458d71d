import { fireEvent, screen } from '@testing-library/react-native';
import { FieldRegistry } from '@/app/components/form';
import { formatListingInput } from '@/app/domain';
import { getCurrentDraftAccessor } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import '@/testing/server';
import { CommissionFields } from './CommissionFields';

test('sends a percentage as a number, entered with either Arabic or Latin digits', async () => {
  await renderWithProviders(<CommissionFields errors={{}} fieldRegistry={new FieldRegistry()} />);
  fireEvent.press(screen.getByRole('switch', { name: strings('commission_question') }));
  const getSentPercentage = (text: string) => {
    fireEvent.changeText(screen.getByLabelText(strings('commission_percentage')), text);
    return formatListingInput(getCurrentDraftAccessor('request').read()).commission_percentage;
  };
  expect(['٢٫٥', ' 2.5', '2.', '1.2.3', 'two', ''].map(getSentPercentage)).toEqual([
    2.5,
    2.5,
    2,
    null,
    null,
    null,
  ]);
});
