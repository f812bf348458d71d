import Share2 from 'lucide-react-native/icons/share-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton, useOrder } from '@/app/components';
import { PhoneInput } from '@/app/components/form';
import { share } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { isValidPhone } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, FormBody, spacing, TarvikButton, TarvikText, toast } from '@/ui-kit';
import { createAndShareVerifiedListingLink } from './operations';

/** Lets the owner approve the listing, by a message to their phone or by a link. */
export function ListingVerifyByOwnerScreen() {
  const { listing } = useAppRoute<'ListingVerifyByOwnerScreen'>().params;
  const { goBack } = useAppNavigation();
  const [phone, setPhone] = useState('');
  const isValid = isValidPhone(phone);

  const { order, isPending } = useOrder('createAndShareVerifiedListingLink', async (owner_phone?: string) => {
    const request = { listing_id: listing.id, ...(owner_phone && { owner_phone }) };
    const url = await createAndShareVerifiedListingLink(request);
    if (!owner_phone) {
      if (url) await share({ url });
      return;
    }
    toast({ body: strings('information_sent_confirm') });
    goBack();
  });

  return (
    <AppLayout headerText={strings('listing_verification')} backgroundColor={colors.WHITE}>
      <FormBody
        contentContainerStyle={spacing.p4}
        bar={
          <SubmitButton
            title={strings('request_owner_approval_submit')}
            disabled={!isValid}
            loading={isPending}
            onPress={() => order(phone)}
          />
        }
      >
        <View style={styles.fields}>
          <PhoneInput
            title={strings('owner_phone_number')}
            value={phone}
            onChangeText={setPhone}
            errorMessage={phone && !isValid ? strings('error_phone_number_invalid') : undefined}
          />
          <TarvikText textAlign="center">{strings('or_share_link_with_owner')}</TarvikText>
          <TarvikButton
            type="outline"
            icon={Share2}
            title={strings('request_owner_approval_share_link')}
            onPress={() => order()}
          />
        </View>
      </FormBody>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
