export * from './fileInfo';
export * from './images';
export { handleUnreadableImage, showUnsupportedFileToast } from './unsupportedFile';
export * from './uploadFile';
export { type ChosenFile, useUploadFile } from './useUploadFile';
