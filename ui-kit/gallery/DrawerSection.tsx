import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikText } from '../base';
import { TarvikButton } from '../buttons';
import { ActionSheet, BottomDrawer, MultiSelectOptionsDrawer, RadioOptionsDrawer } from '../drawers';
import { step } from '../theme';
import { toast } from '../toasts';
import { say } from './say';

type Open = 'drawer' | 'actions' | 'radio' | 'multiple';

export function DrawerSection() {
  const [open, setOpen] = useState<Open>();
  const close = () => setOpen(undefined);
  const sorts = [
    say('الأحدث', 'Newest'),
    say('الأقل سعرًا', 'Lowest price'),
    say('الأكبر مساحة', 'Largest area'),
  ];

  return (
    <>
      <TarvikButton title={say('درج', 'Drawer')} onPress={() => setOpen('drawer')} />
      <TarvikButton title={say('إجراءات', 'Actions')} onPress={() => setOpen('actions')} />
      <TarvikButton title={say('اختيار واحد', 'One choice')} onPress={() => setOpen('radio')} />
      <TarvikButton title={say('عدة خيارات', 'Several choices')} onPress={() => setOpen('multiple')} />

      <BottomDrawer
        visible={open === 'drawer'}
        onDismiss={close}
        title={say('تفاصيل الحي', 'About the district')}
        confirmText={say('موافق', 'Done')}
        onConfirm={close}
      >
        <View style={styles.content}>
          <TarvikText>
            {say('حي هادئ قريب من الخدمات والمدارس.', 'A quiet district near services and schools.')}
          </TarvikText>
          <TarvikButton
            type="outline"
            title={say('إشعار فوق الدرج', 'A toast above the drawer')}
            onPress={() => toast({ body: say('تم الحفظ', 'Saved') })}
          />
        </View>
      </BottomDrawer>
      <ActionSheet
        visible={open === 'actions'}
        onDismiss={close}
        title={say('مشاركة الإعلان', 'Share the listing')}
        items={[
          {
            label: say('نسخ الرابط', 'Copy the link'),
            action: () => toast({ body: say('نُسخ الرابط', 'Copied') }),
          },
          { label: say('إرسال في محادثة', 'Send in a chat'), action: () => {} },
        ]}
      />
      <RadioOptionsDrawer
        visible={open === 'radio'}
        onDismiss={close}
        title={say('ترتيب حسب', 'Sort by')}
        items={sorts}
        defaultValue={sorts[0]}
        onChangeValue={close}
      />
      <MultiSelectOptionsDrawer
        visible={open === 'multiple'}
        onDismiss={close}
        title={say('الميزات', 'Features')}
        items={[say('مسبح', 'Pool'), say('مصعد', 'Lift'), say('موقف', 'Parking')]}
        onChangeValue={(options) =>
          toast({
            type: 'info',
            body: options.map(({ label }) => label).join(', ') || say('لم تختر شيئًا', 'Nothing chosen'),
          })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: step(4), padding: step(4) } });
