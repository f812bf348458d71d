import { Children, type ComponentProps } from 'react';
import { View } from 'react-native';

type Library = typeof import('react-native-screens');
const library = jest.requireActual<Library>('react-native-screens');

// Hides covered screens from queries. They stay mounted, but a phone shows only the top screen.
function ScreenStack({ children, ...props }: ComponentProps<Library['ScreenStack']>) {
  const top = Children.count(children) - 1;
  return (
    <library.ScreenStack {...props}>
      {Children.map(children, (screen, index) => (
        <View aria-hidden={index < top}>{screen}</View>
      ))}
    </library.ScreenStack>
  );
}

module.exports = { ...library, ScreenStack };
