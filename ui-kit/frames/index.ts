export { AboveKeyboard } from './AboveKeyboard';
export { FormBody } from './FormBody';
export { FormLayout } from './FormLayout';
export { PageFrame } from './PageFrame';
export { TopAppBar } from './TopAppBar';
