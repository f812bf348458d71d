export { ConfirmationDialog } from './ConfirmationDialog';
export { CustomConfirmationDialog } from './CustomConfirmationDialog';
export { DialogProvider } from './DialogProvider';
export { OptionsDialog } from './OptionsDialog';
export { showDialog } from './showDialog';
export { TarvikModal } from './TarvikModal';
export { VerticalActionsDialog } from './VerticalActionsDialog';
export { VerticalConfirmationDialog } from './VerticalConfirmationDialog';
