// A browser does not tell what it runs on.
export const deviceBrand: string = '';
export const deviceModel: string = '';
