export * from './fileInfo';
export * from './images';
export * from './uploadFile';
export { useUploadFile } from './useUploadFile';
