export { FormBody } from './FormBody';
export { FormLayout } from './FormLayout';
export { KeyboardAvoidingArea } from './KeyboardAvoidingArea';
export { ScreenFocusManager } from './ScreenFocusManager';
export { TopAppBar } from './TopAppBar';
