import { render, screen } from '@testing-library/react-native';
import { TarvikTextInput } from '../text-input';
import { WithError } from '.';

test('screen readers read the error of a row with each field that has no error itself', () => {
  render(
    <WithError errorMessage="Of the row">
      <TarvikTextInput title="One" />
      <TarvikTextInput title="Other" errorMessage="Its own" />
    </WithError>,
  );
  const hints = ['One', 'Other'].map((name) => screen.getByLabelText(name).props.accessibilityHint);
  expect(hints).toEqual(['Of the row', 'Its own']);
});
