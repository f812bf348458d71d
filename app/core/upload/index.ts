export * from './fileInfo';
export * from './images';
export { refuseFile, refuseUnreadable } from './refuseUnreadable';
export * from './uploadFile';
export { useUploadFile } from './useUploadFile';
