import { Children, type ComponentProps } from 'react';
import { View } from 'react-native';

type Library = typeof import('react-native-screens');
const library = jest.requireActual<Library>('react-native-screens');

// Covered screens stay mounted, and the phone shows the one on top alone.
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
