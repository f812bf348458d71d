/*
 * Opens each kind of drawer from a button of its own. A press stores the drawer's name, the drawer
 * with that name becomes visible, and `onDismiss` clears the name again. What the user picks is
 * not kept: it closes the drawer or appears in a toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikText } from '../base';
import { TarvikButton } from '../buttons';
import { ActionSheet, BottomDrawer, MultiSelectOptionsDrawer, RadioOptionsDrawer } from '../drawers';
import { step } from '../theme';
import { toast } from '../toasts';
import { localized } from './localized';

/**
 * Each name links one button with one drawer, through the comparison in `visible`.
 */
type Open = 'drawer' | 'actions' | 'radio' | 'multiple';

export function DrawerSection() {
  // Holds one name at most, so opening a drawer hides any other. `undefined` hides them all.
  const [open, setOpen] = useState<Open>();
  const close = () => setOpen(undefined);
  // The first entry is also passed as `defaultValue`, which therefore matches an item in either
  // language. The radio drawer passes its choice to `close`, which ignores it: picking an entry
  // closes the drawer at once and stores nothing.
  const sorts = [
    localized('الأحدث', 'Newest'),
    localized('الأقل سعرًا', 'Lowest price'),
    localized('الأكبر مساحة', 'Largest area'),
  ];

  // The last drawer joins the chosen labels for its toast: pool and lift give "Pool, Lift". With
  // no choice the joined text is empty, so `||` puts "Nothing chosen" in its place.
  return (
    <>
      <TarvikButton title={localized('درج', 'Drawer')} onPress={() => setOpen('drawer')} />
      <TarvikButton title={localized('إجراءات', 'Actions')} onPress={() => setOpen('actions')} />
      <TarvikButton title={localized('اختيار واحد', 'One choice')} onPress={() => setOpen('radio')} />
      <TarvikButton title={localized('عدة خيارات', 'Several choices')} onPress={() => setOpen('multiple')} />

      <BottomDrawer
        visible={open === 'drawer'}
        onDismiss={close}
        title={localized('تفاصيل الحي', 'About the district')}
        confirmText={localized('موافق', 'Done')}
        onConfirm={close}
      >
        <View style={styles.content}>
          <TarvikText>
            {localized('حي هادئ قريب من الخدمات والمدارس.', 'A quiet district near services and schools.')}
          </TarvikText>
          <TarvikButton
            type="outline"
            title={localized('إشعار فوق الدرج', 'A toast above the drawer')}
            onPress={() => toast({ body: localized('تم الحفظ', 'Saved') })}
          />
        </View>
      </BottomDrawer>
      <ActionSheet
        visible={open === 'actions'}
        onDismiss={close}
        title={localized('مشاركة الإعلان', 'Share the listing')}
        items={[
          {
            label: localized('نسخ الرابط', 'Copy the link'),
            // Only shows the toast. Hiding the sheet is left to its call of `onDismiss`.
            action: () => toast({ body: localized('نُسخ الرابط', 'Copied') }),
          },
          { label: localized('إرسال في محادثة', 'Send in a chat'), action: () => {} },
        ]}
      />
      <RadioOptionsDrawer
        visible={open === 'radio'}
        onDismiss={close}
        title={localized('ترتيب حسب', 'Sort by')}
        items={sorts}
        defaultValue={sorts[0]}
        onChangeValue={close}
      />
      <MultiSelectOptionsDrawer
        visible={open === 'multiple'}
        onDismiss={close}
        title={localized('الميزات', 'Features')}
        items={[localized('مسبح', 'Pool'), localized('مصعد', 'Lift'), localized('موقف', 'Parking')]}
        onChangeValue={(options) =>
          toast({
            type: 'info',
            body: options.map(({ label }) => label).join(', ') || localized('لم تختر شيئًا', 'Nothing chosen'),
          })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: step(4), padding: step(4) } });
