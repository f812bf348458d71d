import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import {
  currentEntry,
  markUnsavedInput,
  navigate,
  navigationRef,
  openFromOutside,
  openOnTop,
  resetToMap,
  useAppNavigation,
  useFormPages,
} from '.';

const Stack = createNativeStackNavigator();
const steps = ['NewOrderScreen', 'NewOrderSelectLocation', 'NewOrderAddDescription'] as const;
const [one, two, three] = steps;
const other = 'AccountScreen';

/** What the pages would do by their answers, in the order of their opening. */
let opened: { lead: () => void; replace: () => void; end: (leadOn?: () => void) => void }[];

function Page() {
  const { push, replace } = useAppNavigation();
  const { end } = useFormPages(steps);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as an order that was given then
  useEffect(() => {
    opened.push({
      lead: () => push('MyOrdersScreen'),
      replace: () => replace('MyOrdersScreen'),
      end: (leadOn = resetToMap) => end(leadOn),
    });
  }, []);
  return null;
}

const go = (...names: string[]) =>
  act(() => {
    for (const name of names) {
      navigationRef.dispatch(name === 'back' ? StackActions.pop() : StackActions.push(name));
    }
  });
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  opened = [];
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['MapScreen', 'MyOrdersScreen', other, ...steps].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a page leads on only while it is shown', () => {
  go(other, one);
  act(() => opened[1]?.lead());
  expect(stack()).toEqual(['MapScreen', other, one]);
  act(() => opened[2]?.lead());
  expect(stack()).toEqual(['MapScreen', other, one, 'MyOrdersScreen']);
});

test.each([
  ['is led on', [], ['MapScreen']],
  ['is led on from an earlier step', ['back', 'back'], ['MapScreen']],
  [
    'stays on another page, without the form below it',
    ['back', other],
    ['MapScreen', 'MyOrdersScreen', other],
  ],
  ['goes on with a second one', ['back', 'back', 'back', one], ['MapScreen', 'MyOrdersScreen', one]],
  [
    'goes on with a second one from the first page',
    ['back', 'back', two],
    ['MapScreen', 'MyOrdersScreen', one, two],
  ],
  ['goes on with a second one over it', [one, two], ['MapScreen', 'MyOrdersScreen', one, two]],
])('when a form of three pages has been sent, its user %s', (_, moves, expected) => {
  go('MyOrdersScreen', one, two, three);
  const sent = opened.at(-1);
  go(...moves);
  act(() => sent?.end());
  expect(stack()).toEqual(expected);
});

/** Gives what ends it, such as an answer. */
const type = () => markUnsavedInput(currentEntry()?.key ?? '');
const link = (name: 'MapScreen' | typeof other | typeof one) =>
  act(() => openFromOutside(() => openOnTop(name)));

test.each([
  ['changed nothing since', [], ['MapScreen', 'MyOrdersScreen']],
  ['corrects that', [type], ['MapScreen', 'MyOrdersScreen', one, two]],
  [
    'has corrected that below another page',
    [type, () => go(other)],
    ['MapScreen', 'MyOrdersScreen', one, two, other],
  ],
])('who has gone back to an earlier page of a sent form, and %s', (_, moves, expected) => {
  go('MyOrdersScreen', one, two);
  type();
  go(three);
  const sent = opened.at(-1);
  type();
  go('back');
  for (const move of moves) move();
  act(() => sent?.end(() => navigationRef.dispatch(StackActions.pop(2))));
  expect(stack()).toEqual(expected);
});

test('a sent form does not lie below the page that it leads on to', () => {
  go('MyOrdersScreen', one, two);
  act(() => opened.at(-1)?.end(() => navigate(other)));
  expect(stack()).toEqual(['MapScreen', 'MyOrdersScreen', other]);
});

test('a form that a link has opened above a typed one leads back to that', () => {
  go(other);
  type();
  link(one);
  go(two, three);
  act(() => opened.at(-1)?.end());
  expect(stack()).toEqual(['MapScreen', other]);
});

test('typed text that a link has led away from stays, wherever its user goes on to', () => {
  go(other, one, two);
  const forget = type();
  link(other);
  act(() => opened.at(-1)?.replace());
  act(() => navigate('MapScreen'));
  expect(stack()).toEqual(['MapScreen', other, one, two, 'MyOrdersScreen', 'MapScreen']);
  go('back');
  act(() => navigate(two));
  expect(stack()).toEqual(['MapScreen', other, one, two, 'MyOrdersScreen', two]);
  forget();
  act(() => navigate(one));
  expect(stack()).toEqual(['MapScreen', other, one]);
});

test('a link to the page that is typed on opens another one', () => {
  go(other, one);
  type();
  act(() => openFromOutside(() => openOnTop(one, { about: 2 } as never)));
  expect(stack()).toEqual(['MapScreen', other, one, one]);
});

test('a link to the map leaves nothing below it but typed text', () => {
  go(other, one);
  link('MapScreen');
  expect(stack()).toEqual(['MapScreen']);
  go(other);
  type();
  link('MapScreen');
  expect(stack()).toEqual(['MapScreen', other, 'MapScreen']);
});
