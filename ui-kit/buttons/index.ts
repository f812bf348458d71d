export { TarvikButton, type TarvikButtonProps } from './TarvikButton';
export { TarvikTextButton } from './TarvikTextButton';
