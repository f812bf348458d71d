export { TarvikWipComponent } from './TarvikWipComponent';
