/*
 * Shows the components that present content: a text that unfolds, two kinds of tables, a row with
 * swipe actions, icon containers and big buttons. It holds no state; the handlers either show a
 * toast or do nothing, so a press leaves the samples as they are.
 */
import House from 'lucide-react-native/icons/house';
import { StyleSheet, View } from 'react-native';
import { TarvikText } from '../base';
import { BigButton, TarvikIconContainer, TarvikReadMore, TarvikSections, TwoToneTable } from '../display';
import { SwipeableRow } from '../swipeable-row';
import { colors, step } from '../theme';
import { toast } from '../toasts';
import { localized } from './localized';

export function DisplaySection() {
  // The finished elements are used twice below, in the table and in the sections. React allows
  // that, because an element is only a description and each place mounts its own copy. The text is
  // the key, so two rows with the same text would clash.
  const rows = [
    localized('المساحة ٣٢٠ م٢', 'Area 320 m²'),
    localized('عرض الشارع ١٥ م', 'Street width 15 m'),
    localized('العمر ٣ سنوات', 'Age 3 years'),
  ].map((text) => <TarvikText key={text}>{text}</TarvikText>);
  // The text is long on purpose, since a short one would give the reader nothing to unfold. Of the
  // two icon containers, only the first has `onPress`, and with it an `accessibilityLabel`,
  // because an icon alone gives a screen reader nothing to say.
  return (
    <>
      <TarvikReadMore
        seeMoreText={localized('اقرأ المزيد', 'Read more')}
        seeLessText={localized('إخفاء', 'Hide')}
      >
        {localized(
          'مكتب عقاري في شمال الرياض يعمل منذ عام ٢٠٠٥ في بيع الفلل والشقق والأراضي وإدارة الأملاك، ويقدم الاستشارات للمشترين والمستثمرين في جميع الأحياء الجديدة.',
          'A real-estate office in the north of Riyadh. Since 2005 it has sold villas, apartments and land, managed properties and advised buyers and investors in all the new districts.',
        )}
      </TarvikReadMore>
      <TwoToneTable>{rows}</TwoToneTable>
      <TarvikSections background="white">{rows}</TarvikSections>
      <SwipeableRow
        name={localized('هدى العتيبي', 'Huda Alotaibi')}
        actions={[
          { label: localized('تعديل', 'Edit'), color: 'secondary', onPress: () => {}, closesRow: true },
          {
            label: localized('حذف', 'Delete'),
            color: 'attention',
            // Reports the deletion but removes nothing, so the sample can be used again. Unlike
            // the edit action, this one does not set `closesRow`.
            onPress: () => toast({ body: localized('حُذف', 'Deleted') }),
          },
        ]}
        onPress={() => toast({ type: 'info', body: localized('هدى العتيبي', 'Huda Alotaibi') })}
        style={styles.swiped}
      >
        <TarvikText>{localized('اسحب هذا الصف', 'Swipe this row')}</TarvikText>
      </SwipeableRow>
      <View style={styles.row}>
        <TarvikIconContainer
          icon={House}
          width={40}
          height={40}
          iconSize={20}
          iconColor={colors.PRIMARY}
          backgroundColor={colors.PRIMARY_01}
          shadow="none"
          badgeTitle={localized('جديد', 'New')}
          accessibilityLabel={localized('الرئيسية', 'Home')}
          onPress={() => {}}
        />
        <TarvikIconContainer
          icon={House}
          width={40}
          height={40}
          iconSize={20}
          iconColor={colors.BLUE}
          backgroundColor={colors.WHITE}
        />
      </View>
      <View style={styles.row}>
        <BigButton text={localized('العقارات', 'Properties')} onPress={() => {}}>
          <House width={24} height={24} color={colors.PRIMARY} />
        </BigButton>
        <BigButton text={localized('غير متاح', 'Disabled')} background="gray" disabled>
          <House width={24} height={24} color={colors.PRIMARY} />
        </BigButton>
      </View>
    </>
  );
}

/**
 * `swiped` pads only above and below, so the row's content reaches both sides.
 */
const styles = StyleSheet.create({
  swiped: { paddingVertical: step(4) },
  row: { flexDirection: 'row', gap: step(6), paddingHorizontal: step(3), paddingTop: step(2) },
});
