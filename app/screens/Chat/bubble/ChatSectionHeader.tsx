import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { shortFormatWithMonthName } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';

export const ChatSectionHeader = memo(({ date }: { date?: number }) => {
  if (!date) return null;
  return (
    <View style={styles.label}>
      <TarvikText type="body-3" color={colors.WHITE}>
        {shortFormatWithMonthName(date, ' ')}
      </TarvikText>
    </View>
  );
});

const styles = StyleSheet.create({
  label: {
    alignSelf: 'center',
    marginVertical: 12,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: colors.GRAY_03,
  },
});
