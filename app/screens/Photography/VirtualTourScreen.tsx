import { StyleSheet, View } from 'react-native';
import { useServiceOrder } from '@/app/components';
import {
  FormNumberInput,
  FormStep,
  FormTextInput,
  PhoneInput,
  required,
  useForm,
} from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { inRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { HomePlacePage } from './HomePlacePage';
import { createVirtualTourRequest } from './operations';
import { findTourPrice, readArea, useTourPrice } from './tourPrice';
import { useHomePlace } from './useHomePlace';

export function VirtualTourScreen() {
  const { listing, virtualTour } = useAppRoute<'VirtualTourScreen'>().params;
  const { user } = useUser();
  const place = useHomePlace(listing);
  const order = useServiceOrder(createVirtualTourRequest);
  const title = strings('photography_services_virtual_tour');

  const form = useForm({
    key: 'createVirtualTour',
    defaultValues: { land_area: '', floors: 1 },
    submit: async ({ land_area, floors }) => {
      const { location } = place;
      const value = await findTourPrice(land_area, floors);
      const payFor = await order({
        listing_id: listing.id,
        location,
        land_area: readArea(land_area) ?? 0,
        floors,
      });
      if (place.isKept(location)) payFor({ name: title, value, type_id: virtualTour.transaction_type });
    },
  });
  const { data, isLoading } = useTourPrice(...form.watch(['land_area', 'floors']));

  if (!place.isChosen) return <HomePlacePage title={title} place={place} />;
  return (
    <FormStep
      form={form}
      title={title}
      progress={[1, 2]}
      isScreenLoading={isLoading}
      onPrev={() => place.setIsChosen(false)}
      contentContainerStyle={styles.page}
    >
      <PhoneInput title={strings('phone_number')} value={String(user?.phone ?? '')} editable={false} />
      <FormTextInput
        form={form}
        name="land_area"
        title={`${strings('land_area')} *`}
        placeholder={strings('land_area')}
        keyboardType="numeric"
        check={(area) => required(readArea(area))}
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
          <TarvikText color={colors.PRIMARY}>{inRiyals(data?.price)}</TarvikText>
        </View>
      )}
    </FormStep>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  price: { flexDirection: 'row', justifyContent: 'space-between' },
});
