import { render, screen } from '@testing-library/react-native';
import { TarvikTextInput } from '../text-input';
import { WithError } from '.';

test('a field in a row tells what is wrong with the row, unless it has an error of its own', () => {
  render(
    <WithError errorMessage="Of the row">
      <TarvikTextInput title="One" />
      <TarvikTextInput title="Other" errorMessage="Its own" />
    </WithError>,
  );
  const hints = ['One', 'Other'].map((name) => screen.getByLabelText(name).props.accessibilityHint);
  expect(hints).toEqual(['Of the row', 'Its own']);
});
