import Search from 'lucide-react-native/icons/search';
import { StyleSheet } from 'react-native';
import { getCategoryForAnalytics, logUserAction, toAnalyticsCategoryParams } from '@/app/core/analytics';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { isFilterEmpty } from '@/app/screens/Search';
import { openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, TarvikShadow, TarvikText } from '@/ui-kit';

export function MapSearchButton() {
  const dispatch = useAppDispatch();
  const isIdle = useAppSelector((state) => isFilterEmpty(state.filter));
  const color = isIdle ? colors.BLUE : colors.WHITE;

  const open = () => {
    const category = getCategoryForAnalytics(appStore.getState().filter.category);
    if (category) logUserAction('open_search', toAnalyticsCategoryParams(category));
    dispatch(openGlobalModal({ type: 'search' }));
  };

  return (
    <TarvikShadow size="sm" containerStyle={styles.shadow}>
      <BaseTarvikPressable
        containerStyle={[styles.frame, { backgroundColor: isIdle ? colors.WHITE : colors.BLUE }]}
        style={styles.button}
        accessibilityRole="button"
        accessibilityLabel={strings('search')}
        onPress={open}
      >
        <Search size={18} color={color} />
        <TarvikText
          fontWeight="medium"
          color={color}
          numberOfLines={1}
          adjustsFontSizeToFit={false}
          maxFontSizeMultiplier={1.3}
          customStyle={styles.label}
        >
          {strings('search')}
        </TarvikText>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const { width, height } = getSize(60, 35);

const styles = StyleSheet.create({
  shadow: { borderRadius: 12 },
  frame: { minWidth: width, height, borderWidth: 1, borderRadius: 12, borderColor: colors.BLUE },
  button: {
    flex: 1,
    gap: 4,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  // `maxFontSizeMultiplier` doesn't limit the line height on Android.
  label: { fontSize: 12, lineHeight: 17 },
});
