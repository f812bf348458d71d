import { render, screen } from '@testing-library/react-native';
import { TarvikText } from '../base';
import { TwoToneTable } from './TwoToneTable';

test('a row that is left out leaves no empty one', () => {
  const unknown = '';
  render(
    <TwoToneTable>
      <TarvikText>Salary</TarvikText>
      {unknown && <TarvikText>{unknown}</TarvikText>}
    </TwoToneTable>,
  );
  expect(screen.root?.children).toHaveLength(1);
});
