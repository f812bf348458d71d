import { Dimensions } from 'react-native';

export function frameSize() {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}
