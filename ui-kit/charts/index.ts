export { TarvikBarChart } from './TarvikBarChart';
export { TarvikLineChart } from './TarvikLineChart';
