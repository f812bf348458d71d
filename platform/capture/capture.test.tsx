import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { captureRef } from 'react-native-view-shot';
import { CaptureArea, type CaptureAreaHandle } from '.';

let mockAreHeld = false;
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    holdMaps: async (_: number, areHeld: boolean) => {
      mockAreHeld = areHeld;
    },
  }),
}));
jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));

test('replaces maps by still images during a capture, and restores them even if the capture fails', async () => {
  const area = createRef<CaptureAreaHandle>();
  render(<CaptureArea ref={area}>{null}</CaptureArea>);
  jest.mocked(captureRef).mockImplementation(async () => (mockAreHeld ? 'whole' : 'bare map'));
  expect(await area.current?.capture()).toBe('whole');
  expect(mockAreHeld).toBe(false);

  jest.mocked(captureRef).mockRejectedValue(new Error('No memory'));
  await expect(area.current?.capture()).rejects.toThrow('No memory');
  expect(mockAreHeld).toBe(false);
});
