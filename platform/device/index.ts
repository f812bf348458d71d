import * as Device from 'expo-device';

export const deviceBrand = Device.brand ?? '';
export const deviceModel = Device.modelName ?? '';
