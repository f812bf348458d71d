import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePayForRequest } from '@/app/components';
import { drawSupportId, SupportChatButton } from '@/app/components/chat';
import { FormStep, useForm } from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText, TarvikTextInput } from '@/ui-kit';
import { HomePlacePage } from './HomePlacePage';
import { createProfessionalPhotographyRequest } from './operations';
import { useHomePlace } from './useHomePlace';

export function ProfessionalPhotographyScreen() {
  const { listing, professionalPhotography } = useAppRoute<'ProfessionalPhotographyScreen'>().params;
  const { price, transaction_type, support_user_ids } = professionalPhotography;
  const { user } = useUser();
  const [supportId] = useState(() => drawSupportId(support_user_ids));
  const place = useHomePlace();
  const pay = usePayForRequest();

  const form = useForm({
    key: 'createProfessionalPhotographyRequest',
    defaultValues: {},
    submit: async () => {
      const request = await createProfessionalPhotographyRequest({
        data: { listing_id: listing.id, location: place.location },
      });
      if (place.isLeft()) return;
      const name = strings('photography_services_professional_photography_fees');
      pay(request, { name, value: price, type_id: transaction_type });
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
          <TarvikText color={colors.PRIMARY}>{`${price} ${strings('sar')}`}</TarvikText>
        </View>
      )}
      {supportId !== undefined && <SupportChatButton id={supportId} />}
    </FormStep>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 }, fee: { flexDirection: 'row' } });
