/*
 * Shows the parts that frame a screen, each at a small size within the gallery: the top bar, a tab
 * view, a form with several pages and a sheet to drag. The outline buttons control two of them
 * from outside, the tabs through a ref and the sheet through state.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikText } from '../base';
import { TarvikButton } from '../buttons';
import { BottomSheet } from '../drawers';
import { FormLayout, TopAppBar } from '../frames';
import { type TabViewHandle, TarvikTabView } from '../tab-view';
import { colors, radius, step } from '../theme';
import { localized } from './localized';

const PAGES = 3;

export function FrameSection() {
  // Empty until the tab view has mounted, hence the `?.` at the call. Tabs count from 0, so the
  // last of the three has index 2.
  const tabs = useRef<TabViewHandle>(null);
  // Counts from 1 and stays between 1 and `PAGES`. On page 3 `onNext` is undefined, so there is no
  // step to 4; on page 1 going back gives `Math.max(0, 1)`, which is 1 again.
  const [page, setPage] = useState(1);
  const [sheet, setSheet] = useState(false);
  const titles = [
    localized('الصور', 'Photos'),
    localized('المخططات', 'Plans'),
    localized('الفيديو', 'Videos'),
  ];

  return (
    <>
      <TopAppBar text={localized('عنوان الصفحة', 'A page title')} overlayStatusBar={false} />
      <View style={styles.tabs}>
        <TarvikTabView
          ref={tabs}
          background="white"
          items={titles.map((title) => ({
            title,
            component: <TarvikText containerStyle={styles.text}>{title}</TarvikText>,
          }))}
        />
      </View>
      <TarvikButton
        type="outline"
        title={localized('إلى التبويب الأخير', 'To the last tab')}
        onPress={() => tabs.current?.jumpToIndex(titles.length - 1)}
      />
      <View style={styles.form}>
        <FormLayout
          headerText={localized('إضافة إعلان', 'Add a listing')}
          progress={{ currentPage: page, totalPages: PAGES }}
          nextText={localized('التالي', 'Next')}
          backText={localized('السابق', 'Back')}
          onNext={page < PAGES ? () => setPage(page + 1) : undefined}
          onPrev={() => setPage(Math.max(page - 1, 1))}
        >
          <TarvikText containerStyle={styles.text}>
            {localized(`الصفحة ${page} من ${PAGES}`, `Page ${page} of ${PAGES}`)}
          </TarvikText>
        </FormLayout>
        <BottomSheet visible={sheet} snapPoints={SNAP_POINTS}>
          <TarvikText containerStyle={styles.text}>{localized('اسحبني إلى أعلى', 'Drag me up')}</TarvikText>
        </BottomSheet>
      </View>
      <TarvikButton
        type="outline"
        title={localized('لوحة تُسحب', 'A sheet to drag')}
        onPress={() => setSheet(!sheet)}
      />
    </>
  );
}

/**
 * Can stand below the component, because it is read only while rendering, after the module has
 * loaded. Outside the component, it stays the same array on every render.
 */
const SNAP_POINTS = [0.12, 0.3];

/**
 * The fixed heights give the tabs and the form a limited area, as a screen would, and `overflow:
 * 'hidden'` cuts off what reaches past the rounded border.
 */
const styles = StyleSheet.create({
  tabs: {
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    height: 160,
    overflow: 'hidden',
  },
  form: {
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    height: 320,
    overflow: 'hidden',
  },
  text: { padding: step(4) },
});
