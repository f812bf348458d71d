import * as Device from 'expo-device';

export const deviceBrand = Device.brand ?? '';
export const deviceModel = Device.modelName ?? '';
export const osVersion = Device.osVersion ?? '';
// Android's API level; 33 is Android 13.
export const apiLevel = Device.platformApiLevel ?? 0;
