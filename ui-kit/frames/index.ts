export { FormLayout } from './FormLayout';
export { TopAppBar } from './TopAppBar';
