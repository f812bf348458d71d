export { ActionSheet } from './ActionSheet';
export { BottomDrawer } from './BottomDrawer';
export { BottomSheet } from './BottomSheet';
export { MultiSelectOptionsDrawer } from './MultiSelectOptionsDrawer';
export { RadioOptionsDrawer } from './RadioOptionsDrawer';
