import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal, Text, TextInput } from 'react-native';
import { BottomDrawer, setKitHandle } from '@/ui-kit';
import {
  closeOverlays,
  currentEntry,
  navigate,
  navigationRef,
  openFromOutside,
  useCloseOnNavigation,
  useIsCovered,
  useUnsavedInput,
} from '.';

const Stack = createNativeStackNavigator();

function Note() {
  const [text, setText] = useState('');
  useUnsavedInput(text);
  return <TextInput accessibilityLabel="note" value={text} onChangeText={setText} />;
}

function WithDrawer() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>open</Text>
      <BottomDrawer visible={isOpen} onDismiss={() => setIsOpen(false)}>
        <Note />
      </BottomDrawer>
    </>
  );
}

const hidden = { includeHiddenElements: true };
const note = () => screen.queryByLabelText('note', hidden);
const goBack = () => act(() => navigationRef.goBack());
// Android opens the window of a modal again with a changed property only.
const window = () => screen.UNSAFE_getByType(Modal).props.supportedOrientations;

beforeEach(() => {
  setKitHandle({
    useIsCovered,
    useCloseOnNavigation: (close) => useCloseOnNavigation(close, { holdsText: true }),
  });
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MapScreen" component={WithDrawer} />
        <Stack.Screen name="AccountScreen" component={Text} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.changeText(screen.getByLabelText('note'), 'typed');
});

test('a drawer waits below the page that its screen opens, with what was typed', () => {
  const before = window();
  act(() => navigate('AccountScreen'));
  expect(note()).not.toBeVisible();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(window()).toBe(before);

  goBack();
  expect(note()).toBeVisible();
  expect(note()).toHaveProp('value', 'typed');
  expect(window()).not.toEqual(before);
});

test('a link leads away from typed text, and back to it', () => {
  act(() => openFromOutside(() => navigate('AccountScreen')));
  expect(note()).not.toBeVisible();
  goBack();
  expect(note()).toHaveProp('value', 'typed');

  // A page that waits behind a sign-in has nothing over it all the same.
  act(() => closeOverlays(currentEntry()?.key));
  expect(note()).toBeNull();
});

test('who is called away from no text, or back, finds the bare page', () => {
  fireEvent.changeText(screen.getByLabelText('note'), '');
  act(() => openFromOutside(() => navigate('AccountScreen')));
  goBack();
  expect(note()).toBeNull();

  fireEvent.press(screen.getByText('open'));
  act(() => navigate('AccountScreen'));
  act(() => openFromOutside(() => navigate('MapScreen')));
  expect(note()).toBeNull();
});
