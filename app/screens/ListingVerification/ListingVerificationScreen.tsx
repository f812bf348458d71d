import FilePen from 'lucide-react-native/icons/file-pen';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { StyleSheet, View } from 'react-native';
import { AppLayout, ServiceCard } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikText } from '@/ui-kit';

const tile = { width: 150, height: 120 };
const icon = { size: 40, color: colors.PRIMARY, strokeWidth: 1.5 };

function ListingVerification() {
  const { listing } = useAppRoute<'ListingVerificationScreen'>().params;
  const { navigate } = useAppNavigation();
  return (
    <AppLayout headerText={strings('listing_verification')} backgroundColor={colors.GRAY_01}>
      <View style={styles.page}>
        <TarvikText textAlign="center">{strings('listing_verification_promotion')}</TarvikText>
        <View style={styles.tiles}>
          <ServiceCard
            {...tile}
            title={strings('request_information_from_owner')}
            icon={<MessageCircle {...icon} />}
            onPress={() => navigate('ListingVerifyByOwnerScreen', { listing })}
          />
          <ServiceCard
            {...tile}
            title={strings('enter_lisitng_information_directly')}
            icon={<FilePen {...icon} />}
            onPress={() => navigate('ListingDirectVerificationScreen', { listing })}
          />
        </View>
      </View>
    </AppLayout>
  );
}

export const ListingVerificationScreen = checkAuth(ListingVerification);

const styles = StyleSheet.create({
  page: { ...spacing.p4, gap: 24 },
  tiles: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
