export * from './fileInfo';
export * from './images';
export { refuseUnreadable } from './refuseUnreadable';
export * from './uploadFile';
export { useUploadFile } from './useUploadFile';
