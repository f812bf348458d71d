export { Loader } from './Loader';
export { ProgressBar } from './ProgressBar';
export { TarvikCircularProgress } from './TarvikCircularProgress';
