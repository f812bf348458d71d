export { Loader } from './Loader';
export { ProgressBar } from './ProgressBar';
export { Spinner } from './Spinner';
export { TarvikCircularProgress } from './TarvikCircularProgress';
