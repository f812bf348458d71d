export { TarvikSlider } from './TarvikSlider';
