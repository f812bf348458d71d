// Browsers don't reveal the device's brand and model.
export const deviceBrand: string = '';
export const deviceModel: string = '';
