import Check from 'lucide-react-native/icons/check';
import Copy from 'lucide-react-native/icons/copy';
import Link from 'lucide-react-native/icons/link';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { copy, share } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, getSize, rounded, TarvikButton, TarvikText } from '@/ui-kit';
import { getReferralLink } from '../operations';
import { parseReferralOffer } from './parseReferralOffer';

function Offer({ description }: { description?: string | null }) {
  const offer = parseReferralOffer(description);
  return (
    <>
      <View style={styles.badge}>
        <Link size={28} color={colors.WHITE} />
      </View>
      {offer.description && <TarvikText textAlign="center">{offer.description}</TarvikText>}
      <View style={styles.divider} />
      {offer.bold_title && (
        <TarvikText type="subtitle-2" textAlign="center">
          {offer.bold_title}
        </TarvikText>
      )}
      {offer.list.map((point) => (
        <View key={point} style={styles.point}>
          <Check size={20} color={colors.PRIMARY} />
          <TarvikText containerStyle={styles.grow}>{point}</TarvikText>
        </View>
      ))}
    </>
  );
}

export function ReferralLinkDisplayScreen() {
  const { listingId } = useAppRoute<'ReferralLinkDisplayScreen'>().params;
  const query = useSignedInQuery({
    queryKey: ['getReferralLink', listingId],
    queryFn: () => getReferralLink({ listing_id: listingId }),
  });
  const link = query.data?.link ?? '';

  return (
    <AppLayout headerText={strings('referral_link')} backgroundColor={colors.GRAY_01}>
      {query.data === undefined ? (
        <ScrollView>
          <LoadingOrError request={toRequestState(query, 'page_not_loaded')} />
        </ScrollView>
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <Offer description={query.data?.description} />
          <View style={styles.box}>
            <View style={styles.grow}>
              <TarvikText>{`${strings('referral_link')}:`}</TarvikText>
              <TarvikText type="caption-1" color={colors.GRAY_05}>
                {link}
              </TarvikText>
            </View>
            <TarvikButton
              type="outline"
              title={strings('copy')}
              icon={Copy}
              onPress={() => copy(link)}
              containerStyle={styles.copy}
            />
          </View>
          <TarvikButton title={strings('share_link')} onPress={() => share({ title: '', url: link })} />
        </ScrollView>
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  badge: {
    ...getSize(60, 60),
    ...rounded.circle,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.BLUE,
  },
  divider: { height: 1, backgroundColor: colors.GRAY_02 },
  point: { flexDirection: 'row', gap: 8 },
  grow: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    backgroundColor: colors.WHITE,
    ...rounded.md,
  },
  copy: { borderWidth: 0 },
});
