import app from '@/app.json';
import { deviceBrand, deviceModel } from '@/platform/device';
import { getAppWindowSize } from '@/platform/window';

export const GMS = 'gms';
export const HMS = 'hms';

export const deviceInfo = {
  get width() {
    return getAppWindowSize().width;
  },
  get height() {
    return getAppWindowSize().height;
  },
  version: app.expo.version,
  brand: deviceBrand,
  model: deviceModel,
  // Mobile services of this build: Google (`gms`) or Huawei (`hms`).
  gmsOrHms: GMS as typeof GMS | typeof HMS,
};
