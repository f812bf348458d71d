export { TarvikWheelPicker } from './TarvikWheelPicker';
