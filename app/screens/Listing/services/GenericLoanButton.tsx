import { StyleSheet, View } from 'react-native';
import { logUserAction } from '@/app/core/analytics';
import type { ShownListing } from '@/app/domain';
import { colors, Loader, rounded, spacing, TarvikButton, TarvikText } from '@/ui-kit';
import { useLoanTexts, useOpenLoanApplication } from './useOpenLoanApplication';

export function GenericLoanButton({ listing }: { listing: ShownListing }) {
  const { isLoading, textOf } = useLoanTexts();
  const requestLoan = useOpenLoanApplication(listing, () =>
    logUserAction('request_financing', { source: 'listing_top' }),
  );
  return (
    <View style={styles.box}>
      {isLoading ? (
        <Loader />
      ) : (
        <>
          <TarvikText type="body-3" fontWeight="semiBold" color={colors.BLUE_08} customStyle={styles.text}>
            {textOf('promotional_text')}
          </TarvikText>
          <TarvikButton
            type="outline"
            color="assistant"
            title={textOf('button_text')}
            onPress={requestLoan}
            containerStyle={styles.button}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.BLUE_02,
    ...rounded.md,
    ...spacing.p3,
  },
  text: { flex: 1 },
  button: { backgroundColor: colors.WHITE, paddingHorizontal: 16 },
});
