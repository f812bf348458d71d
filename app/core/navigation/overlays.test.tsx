import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal, Text, TextInput } from 'react-native';
import { BottomDrawer, setAppCallbacks } from '@/ui-kit';
import {
  closeOverlaysOnScreen,
  currentEntry,
  navigate,
  navigationRef,
  openFromOutside,
  useCloseOnLinkOrPushMessage,
  useIsScreenCovered,
  useMarkUnsavedInput,
} from '.';

const Stack = createNativeStackNavigator();

function Note() {
  const [text, setText] = useState('');
  useMarkUnsavedInput(text);
  return <TextInput accessibilityLabel="note" value={text} onChangeText={setText} />;
}

function ScreenWithDrawer() {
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

const includeHidden = { includeHiddenElements: true };
const findNote = () => screen.queryByLabelText('note', includeHidden);
const goBack = () => act(() => navigationRef.goBack());
// On Android a modal's window only reopens if one of its props changes.
const getModalWindow = () => screen.UNSAFE_getByType(Modal).props.supportedOrientations;

beforeEach(() => {
  setAppCallbacks({
    useIsScreenCovered,
    useCloseOnLinkOrPushMessage: (close) =>
      useCloseOnLinkOrPushMessage(close, { staysOpenWithUnsavedInput: true }),
  });
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MapScreen" component={ScreenWithDrawer} />
        <Stack.Screen name="AccountScreen" component={Text} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.changeText(screen.getByLabelText('note'), 'typed');
});

test('keeps a drawer and its text while another screen covers it', () => {
  const before = getModalWindow();
  act(() => navigate('AccountScreen'));
  expect(findNote()).not.toBeVisible();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(getModalWindow()).toBe(before);

  goBack();
  expect(findNote()).toBeVisible();
  expect(findNote()).toHaveProp('value', 'typed');
  expect(getModalWindow()).not.toEqual(before);
});

test('keeps a drawer with unsaved text when a link opens another screen', () => {
  act(() => openFromOutside(() => navigate('AccountScreen')));
  expect(findNote()).not.toBeVisible();
  goBack();
  expect(findNote()).toHaveProp('value', 'typed');

  // If the session has expired, overlays close even if they contain unsaved input.
  act(() => closeOverlaysOnScreen(currentEntry()?.key));
  expect(findNote()).toBeNull();
});

test('closes a drawer without text when a link opens another screen or returns to this one', () => {
  fireEvent.changeText(screen.getByLabelText('note'), '');
  act(() => openFromOutside(() => navigate('AccountScreen')));
  goBack();
  expect(findNote()).toBeNull();

  fireEvent.press(screen.getByText('open'));
  act(() => navigate('AccountScreen'));
  act(() => openFromOutside(() => navigate('MapScreen')));
  expect(findNote()).toBeNull();
});
