import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { truncateText } from '@/app/domain';
import { districtName, openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, shadows, TarvikCircularProgress, TarvikText } from '@/ui-kit';

/** Shows the residents' rating of the district at the center of the map. */
export function DistrictRatingIcon() {
  const dispatch = useAppDispatch();
  const district = useAppSelector(districtName);
  const rate = useAppSelector((state) => state.filter.geoCode?.district_rate) ?? 0;
  if (!district) return null;
  return (
    <BaseTarvikPressable
      containerStyle={styles.tile}
      style={styles.content}
      accessibilityRole="button"
      accessibilityLabel={`${strings('district_rating')}, ${district}`}
      onPress={() => dispatch(openGlobalModal({ type: 'stats' }))}
    >
      <TarvikCircularProgress
        radius={25}
        borderWidth={5}
        maxValue={5}
        value={Math.floor(Math.round(Number(rate) * 10) / 10)}
        valueTextStyle={styles.rate}
      />
      <TarvikText
        numberOfLines={1}
        maxFontSizeMultiplier={1.3}
        color={colors.GRAY_07}
        customStyle={styles.name}
      >
        {truncateText(district, 8)}
      </TarvikText>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    position: 'absolute',
    top: 8,
    end: 12,
    width: 40,
    height: 40,
    borderRadius: 10,
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
    ...shadows.sm,
  },
  content: { alignItems: 'center' },
  rate: { fontSize: 10 },
  name: { fontSize: 8, lineHeight: 11 },
});
