import Svg, { Path } from 'react-native-svg';
import type { ListingBadge } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';

// Icons for listings in a list. They are only 10 points wide and consist of a single path each, because a
// list may contain hundreds of them.
const iconPaths: Record<ListingBadge['key'], string> = {
  area: 'M4 10V4h6M20 14v6h-6M5 5l14 14',
  beds: 'M3 20V5M3 16h18v4M21 16v-3a3 3 0 0 0-3-3h-7v6M7 12h.01',
  type: 'M5 21V4h9v17M14 10h5v11M3 21h18M9 9h1M9 14h1',
  livings:
    'M6 11V8a3 3 0 0 1 3-3h6a3 3 0 0 1 3 3v3M3 18v-5a2 2 0 0 1 4 0v1h10v-1a2 2 0 0 1 4 0v5zM6 18v2M18 18v2',
  wc: 'M3 12h18v2a5 5 0 0 1-5 5H8a5 5 0 0 1-5-5zM6 12V6a2.5 2.5 0 0 1 5 0M7 19l-1 2M17 19l1 2',
  street_width: 'M3 5v14M21 5v14M7 12h10M10 9l-3 3 3 3M14 9l3 3-3 3',
};

// Labels for screen readers, which would otherwise read only a number.
const labelKeys: Partial<Record<ListingBadge['key'], TranslationKey>> = {
  beds: 'fil_bed_rooms',
  livings: 'fil_living_rooms',
  wc: 'fil_wc',
  street_width: 'fil_street_width',
};

export function ListingFeatureIcon({ name, color }: { name: ListingBadge['key']; color: string }) {
  const label = labelKeys[name];
  return (
    <Svg width={10} height={10} viewBox="0 0 24 24" accessibilityLabel={label && strings(label)}>
      <Path
        d={iconPaths[name]}
        fill="none"
        stroke={color}
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
