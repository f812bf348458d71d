export { SingleImagePicker } from './SingleImagePicker';
