export { AboveKeyboard } from './AboveKeyboard';
export { FormBody } from './FormBody';
export { FormLayout } from './FormLayout';
export { TopAppBar } from './TopAppBar';
