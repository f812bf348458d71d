import { StyleSheet, View } from 'react-native';
import { useCreatePayableOrder } from '@/app/components';
import {
  FormNumberInput,
  FormStep,
  FormTextInput,
  PhoneInput,
  required,
  useForm,
} from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { HomeLocationStep } from './HomeLocationStep';
import { createVirtualTourRequest } from './operations';
import { usePhotographyLocationPicker } from './usePhotographyLocationPicker';
import { fetchVirtualTourPrice, parseArea, useVirtualTourPrice } from './virtualTourPrice';

export function VirtualTourScreen() {
  const { listing, virtualTour } = useAppRoute<'VirtualTourScreen'>().params;
  const { user } = useUser();
  const homeLocation = usePhotographyLocationPicker(listing);
  const createOrder = useCreatePayableOrder(createVirtualTourRequest);
  const title = strings('photography_services_virtual_tour');

  const form = useForm({
    key: 'createVirtualTour',
    defaultValues: { land_area: '', floors: 1 },
    submit: async ({ land_area, floors }) => {
      const { location } = homeLocation;
      const value = await fetchVirtualTourPrice(land_area, floors);
      const payFor = await createOrder({
        listing_id: listing.id,
        location,
        land_area: parseArea(land_area) ?? 0,
        floors,
      });
      if (homeLocation.isStillChosen(location))
        payFor({ name: title, value, type_id: virtualTour.transaction_type });
    },
  });
  const { data, isLoading } = useVirtualTourPrice(...form.watch(['land_area', 'floors']));

  if (!homeLocation.isChosen) return <HomeLocationStep title={title} homeLocation={homeLocation} />;
  return (
    <FormStep
      form={form}
      title={title}
      progress={[1, 2]}
      isScreenLoading={isLoading}
      onPrev={() => homeLocation.setIsChosen(false)}
      contentContainerStyle={styles.page}
    >
      <PhoneInput title={strings('phone_number')} value={String(user?.phone ?? '')} editable={false} />
      <FormTextInput
        form={form}
        name="land_area"
        title={`${strings('land_area')} *`}
        placeholder={strings('land_area')}
        keyboardType="numeric"
        check={(area) => required(parseArea(area))}
      />
      <FormNumberInput
        form={form}
        name="floors"
        title={`${strings('floor_numbers')} *`}
        check={(floors) => !floors && strings('field_error_required')}
      />
      {Boolean(data?.price) && (
        <View style={styles.price}>
          <TarvikText fontWeight="medium">{strings('total_price')}</TarvikText>
          <TarvikText color={colors.PRIMARY}>{formatRiyals(data?.price)}</TarvikText>
        </View>
      )}
    </FormStep>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  price: { flexDirection: 'row', justifyContent: 'space-between' },
});
