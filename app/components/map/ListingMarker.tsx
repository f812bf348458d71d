import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import type { MarkerStyle } from './markerColors';

interface Colors {
  backgroundColor: string;
  borderColor: string;
}

/**
 * Shows the arrow below a price marker. The arrow covers part of the marker's border, so that both look like
 * one shape.
 */
export function ListingMarkerArrow({ backgroundColor, borderColor }: Colors) {
  return (
    <Svg width={16.951} height={8.82} viewBox="0 2 16.951 9" style={styles.arrow}>
      <Path
        fill={borderColor}
        d="M0.493 0H0C0.364 0.17 0.52 0.29 0.881 0.686L0.887 0.696L7 8.071A1.82 1.82 0 0 0 9.914 8.106L16.063 0.696L16.069 0.686C16.411 0.236 16.816 0.012 16.95 0Z"
      />
      <Path
        fill={backgroundColor}
        d="M0.493 0A1 1 0 0 1 1.273 0.375L7.405 7.775A1.319 1.319 0 0 0 9.518 7.8L15.678 0.375A1 1 0 0 1 16.457 0Z"
      />
    </Svg>
  );
}

interface ListingMarkerProps {
  price: string;
  isPublished: boolean;
  color: MarkerStyle['gms'];
}

export const ListingMarker = memo(function ListingMarker({ price, isPublished, color }: ListingMarkerProps) {
  const { backgroundColor, borderColor, textColor, Icon } = color;
  return (
    <View style={styles.marker}>
      <View style={[styles.pill, { backgroundColor, borderColor }]}>
        {Icon && <Icon size={15} color={colors.WHITE} />}
        <TarvikText type="body-3" fontWeight="semiBold" color={textColor} maxFontSizeMultiplier={1.2}>
          {isPublished ? price : strings('unpublished')}
        </TarvikText>
      </View>
      <ListingMarkerArrow backgroundColor={backgroundColor} borderColor={borderColor} />
    </View>
  );
});

const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    borderWidth: 0.5,
  },
  arrow: { marginTop: -1, zIndex: 1 },
});
