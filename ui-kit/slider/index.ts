export { SliderTrack } from './SliderTrack';
export { TarvikSlider } from './TarvikSlider';
