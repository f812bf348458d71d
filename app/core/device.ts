import app from '@/app.json';
import { deviceBrand, deviceModel } from '@/platform/device';
import { windowSize } from '@/platform/window';

export const GMS = 'gms';
export const HMS = 'hms';

export const deviceInfo = {
  get width() {
    return windowSize().width;
  },
  get height() {
    return windowSize().height;
  },
  version: app.expo.version,
  brand: deviceBrand,
  model: deviceModel,
  // Fixed for each build: Google's mobile services or Huawei's.
  gmsOrHms: GMS as typeof GMS | typeof HMS,
};
