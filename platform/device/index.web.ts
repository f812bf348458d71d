// A browser does not tell what it runs on.
export const deviceBrand: string = '';
export const deviceModel: string = '';
export const osVersion: string = '';
export const apiLevel: number = 0;
