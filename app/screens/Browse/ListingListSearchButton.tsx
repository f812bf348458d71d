import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { isFilterEmpty } from '@/app/screens/Search';
import { openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize } from '@/ui-kit';

const side = getSize(36, 36);
const icon = getSize(20, 20);

/** Opens the search filters. The button is filled while any filter is active. */
export function ListingListSearchButton() {
  const dispatch = useAppDispatch();
  const isEmpty = useAppSelector((state) => isFilterEmpty(state.filter));

  return (
    <BaseTarvikPressable
      accessibilityLabel={strings('search')}
      containerStyle={[styles.button, !isEmpty && styles.filled]}
      onPress={() => dispatch(openGlobalModal({ type: 'search' }))}
    >
      <View style={[side, styles.icon]}>
        <SlidersHorizontal
          width={icon.width}
          height={icon.height}
          color={isEmpty ? colors.BLUE : colors.WHITE}
        />
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 8, borderWidth: 1, borderColor: colors.BLUE, backgroundColor: colors.WHITE },
  filled: { backgroundColor: colors.BLUE },
  icon: { alignItems: 'center', justifyContent: 'center' },
});
