import { render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { TarvikText } from '../base';
import { List } from './List';
import { List as BrowserList } from './List.web';

test.each([
  ['on Android', List],
  ['in browsers', BrowserList],
])('%s, a `gap` in the content style separates the rows', (_, TestedList) => {
  render(
    <TestedList
      data={['first', 'second', 'third']}
      renderItem={({ item }) => <TarvikText>{item}</TarvikText>}
      contentContainerStyle={{ gap: 12 }}
    />,
  );
  const separators = screen
    .UNSAFE_getAllByType(View)
    .filter(({ props }) => StyleSheet.flatten(props.style)?.height === 12);
  expect(separators).toHaveLength(2);
});
