export { FormBody } from './FormBody';
export { DOUBLE_TAP, FormLayout } from './FormLayout';
export { TopAppBar } from './TopAppBar';
