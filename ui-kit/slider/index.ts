export { SliderTrack, type SliderTrackProps } from './SliderTrack';
export { TarvikSlider } from './TarvikSlider';
