import { Dimensions } from 'react-native';
import app from '@/app.json';
import { deviceBrand, deviceModel } from '@/platform/device';

export const GMS = 'gms';
export const HMS = 'hms';

const { width, height } = Dimensions.get('window');

export const deviceInfo = {
  width,
  height,
  version: app.expo.version,
  brand: deviceBrand,
  model: deviceModel,
  // Fixed for each build: Google's mobile services or Huawei's.
  gmsOrHms: GMS as typeof GMS | typeof HMS,
};
