export { TarvikButton } from './TarvikButton';
export { TarvikTextButton } from './TarvikTextButton';
