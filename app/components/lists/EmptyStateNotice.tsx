import { StyleSheet, View } from 'react-native';
import { colors, type IconComponent, TarvikButton, TarvikText } from '@/ui-kit';

interface EmptyStateNoticeProps {
  icon: IconComponent;
  title?: string;
  hint?: string;
  action?: { title: string; onPress: () => void };
}

/** Explains why a list or a screen is empty, with an optional button. */
export function EmptyStateNotice({ icon: Icon, title, hint, action }: EmptyStateNoticeProps) {
  return (
    <View style={styles.notice}>
      <View style={styles.picture}>
        <Icon width={36} height={36} color={colors.GRAY_04} />
      </View>
      {title && (
        <TarvikText type="subtitle-3" textAlign="center" isHeading>
          {title}
        </TarvikText>
      )}
      {hint && (
        <TarvikText type="body-2" color={colors.GRAY_05} textAlign="center">
          {hint}
        </TarvikText>
      )}
      {action && (
        <TarvikButton title={action.title} onPress={action.onPress} containerStyle={styles.action} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 8, paddingHorizontal: 32, paddingVertical: 64 },
  picture: {
    width: 88,
    height: 88,
    marginBottom: 8,
    borderRadius: 44,
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
  action: { marginTop: 12, paddingHorizontal: 24 },
});
