export { FormBody } from './FormBody';
export { DOUBLE_TAP, FormLayout, useIsSeen } from './FormLayout';
export { TopAppBar } from './TopAppBar';
