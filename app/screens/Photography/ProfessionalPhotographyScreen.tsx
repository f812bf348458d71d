import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCreatePayableOrder } from '@/app/components';
import { pickRandomSupportUserId, SupportChatButton } from '@/app/components/chat';
import { FormStep, useForm } from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { formatRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText, TarvikTextInput } from '@/ui-kit';
import { HomeLocationStep } from './HomeLocationStep';
import { createProfessionalPhotographyRequest } from './operations';
import { usePhotographyLocationPicker } from './usePhotographyLocationPicker';
import { usePhotographyPriceQueryOptions } from './usePhotographyPriceQueryOptions';

export function ProfessionalPhotographyScreen() {
  const { listing, professionalPhotography } = useAppRoute<'ProfessionalPhotographyScreen'>().params;
  const priceOptions = usePhotographyPriceQueryOptions(listing.id);
  const { price, support_user_ids } = useQuery(priceOptions).data ?? professionalPhotography;
  const createOrder = useCreatePayableOrder(createProfessionalPhotographyRequest);
  const { user } = useUser();
  const [supportId] = useState(() => pickRandomSupportUserId(support_user_ids));
  const homeLocation = usePhotographyLocationPicker(listing);

  const form = useForm({
    key: 'createProfessionalPhotographyRequest',
    defaultValues: {},
    submit: async () => {
      const { location } = homeLocation;
      const { price: value, transaction_type: type_id } = await queryClient.fetchQuery(priceOptions);
      const payFor = await createOrder({ listing_id: listing.id, location });
      const name = strings('photography_services_professional_photography_fees');
      if (homeLocation.isStillChosen(location)) payFor({ name, value, type_id });
    },
  });

  const title = strings('photography_services_professional_photography');
  if (!homeLocation.isChosen) return <HomeLocationStep title={title} homeLocation={homeLocation} />;
  return (
    <FormStep
      form={form}
      title={title}
      progress={[1, 2]}
      onPrev={() => homeLocation.setIsChosen(false)}
      contentContainerStyle={styles.page}
    >
      <TarvikTextInput title={strings('phone_number')} value={String(user?.phone ?? '')} editable={false} />
      {Boolean(price) && (
        <View style={styles.fee}>
          <TarvikText>{`${strings('service_fee')} : `}</TarvikText>
          <TarvikText color={colors.PRIMARY}>{formatRiyals(price)}</TarvikText>
        </View>
      )}
      {supportId !== undefined && <SupportChatButton id={supportId} />}
    </FormStep>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 }, fee: { flexDirection: 'row' } });
