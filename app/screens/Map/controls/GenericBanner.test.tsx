import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { GenericBanner } from './GenericBanner';

jest.mock('@/app/api/info', () => ({ useConfigurations: jest.fn() }));
jest.mock('@/app/components', () => ({ FullWidthImage: () => null, TarvikImage: () => null }));
jest.mock('@/app/core/analytics', () => ({ logScreen: jest.fn() }));

const texts = {
  bar_text: 'Offers',
  bar_text_color: '#000000',
  icon_on_map_png: '',
  message: { text: 'Half price' },
};
jest.useFakeTimers();

function showBanner(enable: boolean) {
  const banner = { enable, show_bar: true, show_icon: false, ar: texts, en: texts };
  jest.mocked(useConfigurations).mockReturnValue({ banner } as ReturnType<typeof useConfigurations>);
  render(<GenericBanner top={0} iconTop={0} />);
}

test('opens the message when the banner is pressed, and closes it with the back key', () => {
  showBanner(true);
  fireEvent.press(screen.getByText('Offers'));
  expect(screen.getByText('Half price')).toBeTruthy();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Half price')).toBeNull();
});

test('shows no banner if the server has disabled it', () => {
  showBanner(false);
  expect(screen.queryByText('Offers')).toBeNull();
});
