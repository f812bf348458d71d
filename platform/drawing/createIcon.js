import { memo } from 'react';
import createLucideIcon from '../../node_modules/lucide-react-native/dist/esm/createLucideIcon.mjs';

/** Creates an icon component that re-renders only when its props change, not with its parent. */
export default (data) => memo(createLucideIcon(data));
