import { useState } from 'react';
import { View, type ViewProps } from 'react-native';

const createPlayer = () => ({
  addListener: jest.fn(() => ({ remove() {} })),
  play: jest.fn(),
  pause: jest.fn(),
});

export const useVideoPlayer = () => useState(createPlayer)[0];
export const VideoView = (props: ViewProps) => <View {...props} />;
