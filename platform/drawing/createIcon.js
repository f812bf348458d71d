import { memo } from 'react';
import createLucideIcon from '../../node_modules/lucide-react-native/dist/esm/createLucideIcon.mjs';

/** An icon is drawn anew only when it looks otherwise, not with all that stands around it. */
export default (data) => memo(createLucideIcon(data));
