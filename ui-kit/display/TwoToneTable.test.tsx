import { render, screen } from '@testing-library/react-native';
import { TarvikText } from '../base';
import { TwoToneTable } from './TwoToneTable';

test('the table renders no empty row for an empty string', () => {
  const unknown = '';
  render(
    <TwoToneTable>
      <TarvikText>Salary</TarvikText>
      {unknown && <TarvikText>{unknown}</TarvikText>}
    </TwoToneTable>,
  );
  expect(screen.root?.children).toHaveLength(1);
});
