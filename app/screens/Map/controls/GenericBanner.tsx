import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { FullWidthImage, TarvikImage } from '@/app/components';
import { logScreen } from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import {
  BaseTarvikPressable,
  colors,
  Dimensions,
  getSize,
  TarvikModal,
  TarvikShadow,
  TarvikText,
  TwoToneTable,
} from '@/ui-kit';

interface GenericBannerProps {
  top: number;
  iconTop: number;
  isDailyRentMode?: boolean;
}

/** Shows a banner from the server on the map. A press opens the banner's message. */
export function GenericBanner({ top, iconTop, isDailyRentMode }: GenericBannerProps) {
  const { banner } = useConfigurations();
  const [isOpen, setIsOpen] = useState(false);
  const content = banner?.[appConfig.lang];

  useEffect(() => {
    if (isOpen) logScreen('generic_message');
  }, [isOpen]);

  if (!banner?.enable || !content) return null;
  const { bar_text, bar_text_color, icon_on_map_png, message } = content;
  const toggle = () => setIsOpen(!isOpen);

  return (
    <>
      {banner.show_bar && (
        <TarvikShadow size="sm" containerStyle={[styles.bar, !isDailyRentMode && [styles.floating, { top }]]}>
          <BaseTarvikPressable
            containerStyle={styles.rounded}
            style={styles.text}
            accessibilityRole="button"
            onPress={toggle}
          >
            <TarvikText type="body-3" fontWeight="medium" color={bar_text_color} textAlign="center">
              {bar_text}
            </TarvikText>
          </BaseTarvikPressable>
        </TarvikShadow>
      )}
      {banner.show_icon && (
        <TarvikShadow size="lg" containerStyle={[styles.icon, { top: iconTop }]}>
          <BaseTarvikPressable
            containerStyle={styles.circle}
            style={styles.circle}
            accessibilityRole="button"
            accessibilityLabel={bar_text}
            onPress={toggle}
          >
            <TarvikImage source={{ uri: icon_on_map_png }} style={getSize(40, 40)} resizeMode="contain" />
          </BaseTarvikPressable>
        </TarvikShadow>
      )}
      <TarvikModal
        visible={isOpen}
        dismissable
        onDismiss={() => setIsOpen(false)}
        accessibilityLabel={message?.title || bar_text}
        containerStyle={styles.modal}
      >
        <ScrollView contentContainerStyle={styles.message}>
          {message?.title && (
            <TarvikText type="subtitle-2" color={bar_text_color} textAlign="center">
              {message.title}
            </TarvikText>
          )}
          {message?.image && <FullWidthImage source={{ uri: message.image }} />}
          {message?.text && <TarvikText>{message.text}</TarvikText>}
          {message?.table && (
            <TwoToneTable>
              {message.table.map(({ key, value }) => (
                <View key={key} style={styles.row}>
                  <TarvikText containerStyle={styles.key}>{key}</TarvikText>
                  <TarvikText fontWeight="medium" color={colors.PRIMARY} containerStyle={styles.value}>
                    {value}
                  </TarvikText>
                </View>
              ))}
            </TwoToneTable>
          )}
          {message?.notes?.map((note) => (
            <TarvikText key={note} type="body-3" color={colors.GRAY_05}>
              {note}
            </TarvikText>
          ))}
        </ScrollView>
      </TarvikModal>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexShrink: 1, borderRadius: 12, backgroundColor: colors.WHITE },
  floating: { position: 'absolute', start: 15, maxWidth: Dimensions.deviceWidth - 30 },
  rounded: { flexGrow: 1, borderRadius: 12 },
  text: { flexGrow: 1, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 12 },
  icon: { position: 'absolute', start: '85%', borderRadius: 180, backgroundColor: colors.WHITE },
  circle: { ...getSize(45, 45), borderRadius: 180, alignItems: 'center', justifyContent: 'center' },
  modal: { width: '90%', maxHeight: '80%' },
  message: { gap: 12, padding: 16 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  key: { flex: 1 },
  value: { width: '40%' },
});
