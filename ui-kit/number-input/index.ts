export { TarvikNumberInput } from './TarvikNumberInput';
