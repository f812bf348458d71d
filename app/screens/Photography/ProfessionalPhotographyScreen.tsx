import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useServiceOrder } from '@/app/components';
import { drawSupportId, SupportChatButton } from '@/app/components/chat';
import { FormStep, useForm } from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { inRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText, TarvikTextInput } from '@/ui-kit';
import { HomePlacePage } from './HomePlacePage';
import { createProfessionalPhotographyRequest } from './operations';
import { useHomePlace } from './useHomePlace';
import { usePhotographyQuery } from './usePhotographyQuery';

export function ProfessionalPhotographyScreen() {
  const { listing, professionalPhotography } = useAppRoute<'ProfessionalPhotographyScreen'>().params;
  const fee = usePhotographyQuery(listing.id);
  const { price, support_user_ids } = useQuery(fee).data ?? professionalPhotography;
  const order = useServiceOrder(createProfessionalPhotographyRequest);
  const { user } = useUser();
  const [supportId] = useState(() => drawSupportId(support_user_ids));
  const place = useHomePlace(listing);

  const form = useForm({
    key: 'createProfessionalPhotographyRequest',
    defaultValues: {},
    submit: async () => {
      const { location } = place;
      const { price: value, transaction_type: type_id } = await queryClient.fetchQuery(fee);
      const payFor = await order({ listing_id: listing.id, location });
      const name = strings('photography_services_professional_photography_fees');
      if (place.isKept(location)) payFor({ name, value, type_id });
    },
  });

  const title = strings('photography_services_professional_photography');
  if (!place.isChosen) return <HomePlacePage title={title} place={place} />;
  return (
    <FormStep
      form={form}
      title={title}
      progress={[1, 2]}
      onPrev={() => place.setIsChosen(false)}
      contentContainerStyle={styles.page}
    >
      <TarvikTextInput title={strings('phone_number')} value={String(user?.phone ?? '')} editable={false} />
      {Boolean(price) && (
        <View style={styles.fee}>
          <TarvikText>{`${strings('service_fee')} : `}</TarvikText>
          <TarvikText color={colors.PRIMARY}>{inRiyals(price)}</TarvikText>
        </View>
      )}
      {supportId !== undefined && <SupportChatButton id={supportId} />}
    </FormStep>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 }, fee: { flexDirection: 'row' } });
