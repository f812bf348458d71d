import { StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import { ListingScreenDivider, ListingTitle } from '@/app/components/listing';
import { isDailyRentCategories } from '@/app/core/helpers';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { border, colors, rounded, spacing, TarvikButton, TarvikText } from '@/ui-kit';
import { LoanIllustration } from './LoanIllustration';
import { useLoanTexts, useOpenLoanApplication } from './useOpenLoanApplication';

function LoanCard({ listing }: { listing: ShownListing }) {
  const { textOf } = useLoanTexts();
  const requestLoan = useOpenLoanApplication(listing);
  return (
    <View>
      <ListingScreenDivider />
      <ListingTitle>{strings('real_estate_loan')}</ListingTitle>
      <View style={styles.card}>
        <LoanIllustration />
        <TarvikText type="subtitle-3" textAlign="center">
          {textOf('financing_card_text')}
        </TarvikText>
        <TarvikText type="body-3" textAlign="center" color={colors.GRAY_05}>
          {textOf('financing_card_sub_text')}
        </TarvikText>
        <TarvikButton
          type="outline"
          color="assistant"
          title={textOf('financing_card_button')}
          onPress={requestLoan}
          containerStyle={styles.button}
        />
      </View>
    </View>
  );
}

interface LoanSectionProps {
  listing: ShownListing;
  hideUnpublishedInfo?: boolean;
}

export function GenericLoanSection({ listing, hideUnpublishedInfo }: LoanSectionProps) {
  const { isCategoryForRent } = useCategories();
  const { category } = listing;
  if (hideUnpublishedInfo || isCategoryForRent(category) || isDailyRentCategories(category)) return null;
  return <LoanCard listing={listing} />;
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    backgroundColor: colors.WHITE,
    ...border.md,
    borderColor: colors.GRAY_02,
    ...rounded.md,
    ...spacing.mx4,
    ...spacing.p4,
  },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
