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
  useCloseFormScreens,
} from '.';

const Stack = createNativeStackNavigator();
const steps = ['NewOrderScreen', 'NewOrderSelectLocation', 'NewOrderAddDescription'] as const;
const [firstStep, secondStep, thirdStep] = steps;
const otherScreen = 'AccountScreen';

/** What each screen does when its response arrives, in the order in which the screens were opened. */
let openedScreens: {
  openOrders: () => void;
  replaceWithOrders: () => void;
  end: (openNext?: () => void) => void;
}[];

function TestScreen() {
  const { push, replace } = useAppNavigation();
  const { end } = useCloseFormScreens(steps);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, like a mutation submitted by this screen
  useEffect(() => {
    openedScreens.push({
      openOrders: () => push('MyOrdersScreen'),
      replaceWithOrders: () => replace('MyOrdersScreen'),
      end: (openNext = resetToMap) => end(openNext),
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
const getScreenNames = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  openedScreens = [];
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['MapScreen', 'MyOrdersScreen', otherScreen, ...steps].map((name) => (
          <Stack.Screen key={name} name={name} component={TestScreen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a screen navigates only while it is on top', () => {
  go(otherScreen, firstStep);
  act(() => openedScreens[1]?.openOrders());
  expect(getScreenNames()).toEqual(['MapScreen', otherScreen, firstStep]);
  act(() => openedScreens[2]?.openOrders());
  expect(getScreenNames()).toEqual(['MapScreen', otherScreen, firstStep, 'MyOrdersScreen']);
});

test.each([
  ['leaves the form', [], ['MapScreen']],
  ['leaves the form from an earlier step too', ['back', 'back'], ['MapScreen']],
  [
    'stays on another screen, with the form removed below',
    ['back', otherScreen],
    ['MapScreen', 'MyOrdersScreen', otherScreen],
  ],
  ['stays in a second form', ['back', 'back', 'back', firstStep], ['MapScreen', 'MyOrdersScreen', firstStep]],
  [
    'stays in a second form that starts from the first step',
    ['back', 'back', secondStep],
    ['MapScreen', 'MyOrdersScreen', firstStep, secondStep],
  ],
  [
    'stays in a second form on top of the first',
    [firstStep, secondStep],
    ['MapScreen', 'MyOrdersScreen', firstStep, secondStep],
  ],
])('after submitting a form with three steps, the user %s', (_, moves, expected) => {
  go('MyOrdersScreen', firstStep, secondStep, thirdStep);
  const lastStep = openedScreens.at(-1);
  go(...moves);
  act(() => lastStep?.end());
  expect(getScreenNames()).toEqual(expected);
});

/** Enters text on the current screen. Returns a function that marks the text as saved. */
const enterText = () => markUnsavedInput(currentEntry()?.key ?? '');
const openLink = (name: 'MapScreen' | typeof otherScreen | typeof firstStep) =>
  act(() => openFromOutside(() => openOnTop(name)));

test.each([
  ['has changed nothing', [], ['MapScreen', 'MyOrdersScreen']],
  ['has changed the earlier step', [enterText], ['MapScreen', 'MyOrdersScreen', firstStep, secondStep]],
  [
    'has changed the earlier step and opened another screen',
    [enterText, () => go(otherScreen)],
    ['MapScreen', 'MyOrdersScreen', firstStep, secondStep, otherScreen],
  ],
])(
  'closes a submitted form only if it is unchanged: the user went back a step and %s',
  (_, moves, expected) => {
    go('MyOrdersScreen', firstStep, secondStep);
    enterText();
    go(thirdStep);
    const lastStep = openedScreens.at(-1);
    enterText();
    go('back');
    for (const move of moves) move();
    act(() => lastStep?.end(() => navigationRef.dispatch(StackActions.pop(2))));
    expect(getScreenNames()).toEqual(expected);
  },
);

test('removes a submitted form below the next screen', () => {
  go('MyOrdersScreen', firstStep, secondStep);
  act(() => openedScreens.at(-1)?.end(() => navigate(otherScreen)));
  expect(getScreenNames()).toEqual(['MapScreen', 'MyOrdersScreen', otherScreen]);
});

test('returns to unsaved input after submitting a form that a link has opened', () => {
  go(otherScreen);
  enterText();
  openLink(firstStep);
  go(secondStep, thirdStep);
  act(() => openedScreens.at(-1)?.end());
  expect(getScreenNames()).toEqual(['MapScreen', otherScreen]);
});

test('keeps screens with unsaved input in the stack after a link has opened another screen', () => {
  go(otherScreen, firstStep, secondStep);
  const markAsSaved = enterText();
  openLink(otherScreen);
  act(() => openedScreens.at(-1)?.replaceWithOrders());
  act(() => navigate('MapScreen'));
  expect(getScreenNames()).toEqual([
    'MapScreen',
    otherScreen,
    firstStep,
    secondStep,
    'MyOrdersScreen',
    'MapScreen',
  ]);
  go('back');
  act(() => navigate(secondStep));
  expect(getScreenNames()).toEqual([
    'MapScreen',
    otherScreen,
    firstStep,
    secondStep,
    'MyOrdersScreen',
    secondStep,
  ]);
  markAsSaved();
  act(() => navigate(firstStep));
  expect(getScreenNames()).toEqual(['MapScreen', otherScreen, firstStep]);
});

test('a link to a screen with unsaved input opens a second copy of the screen', () => {
  go(otherScreen, firstStep);
  enterText();
  act(() => openFromOutside(() => openOnTop(firstStep, { about: 2 } as never)));
  expect(getScreenNames()).toEqual(['MapScreen', otherScreen, firstStep, firstStep]);
});

test('a link to the map removes all other screens unless they have unsaved input', () => {
  go(otherScreen, firstStep);
  openLink('MapScreen');
  expect(getScreenNames()).toEqual(['MapScreen']);
  go(otherScreen);
  enterText();
  openLink('MapScreen');
  expect(getScreenNames()).toEqual(['MapScreen', otherScreen, 'MapScreen']);
});
