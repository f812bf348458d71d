export { BigButton } from './BigButton';
export { TarvikBadge } from './TarvikBadge';
export { TarvikIconContainer } from './TarvikIconContainer';
export { TarvikReadMore } from './TarvikReadMore';
export { TarvikSections } from './TarvikSections';
export { TwoToneTable } from './TwoToneTable';
