import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import {
  currentEntry,
  fromOutside,
  keepTyped,
  navigate,
  navigationRef,
  openAbove,
  resetToMap,
  useAppNavigation,
  useFlow,
} from '.';

const Stack = createNativeStackNavigator();
const steps = ['NewOrderScreen', 'NewOrderSelectLocation', 'NewOrderAddDescription'] as const;
const [one, two, three] = steps;
const other = 'AccountScreen';

/** What the pages would do by their answers, in the order of their opening. */
let opened: { lead: () => void; end: () => void }[];

function Page() {
  const { push } = useAppNavigation();
  const { end } = useFlow(steps);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as an order that was given then
  useEffect(() => {
    opened.push({ lead: () => push('MyOrdersScreen'), end: () => end(resetToMap) });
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

const type = () => keepTyped(currentEntry()?.key ?? '');

test('a form that a link has opened above a typed one leads back to that', () => {
  go(other);
  type();
  act(() => fromOutside(() => openAbove(one)));
  go(two, three);
  act(() => opened.at(-1)?.end());
  expect(stack()).toEqual(['MapScreen', other]);
});

test('typed text that a link has led away from stays, wherever its user goes on to', () => {
  go(other, one, two);
  type();
  act(() => fromOutside(() => openAbove(other)));
  act(() => navigate('MapScreen'));
  expect(stack()).toEqual(['MapScreen', other, one, two, other, 'MapScreen']);
  go('back');
  act(() => navigate(two));
  expect(stack()).toEqual(['MapScreen', other, one, two]);
});
