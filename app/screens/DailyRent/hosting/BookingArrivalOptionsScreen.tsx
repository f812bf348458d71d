import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, BottomContainer } from '@/app/components';
import { useEndForm } from '@/app/components/form';
import { useExtendedListing } from '@/app/components/listing';
import { NotLoaded } from '@/app/components/lists';
import { readNumber } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import {
  colors,
  FormBody,
  TarvikButton,
  TarvikFieldTitle,
  TarvikSwitch,
  TarvikText,
  TarvikTextArea,
  TarvikTextInput,
} from '@/ui-kit';
import { HourDropdown } from './HourDropdown';

export function BookingArrivalOptionsScreen() {
  const { listing } = useAppRoute<'BookingArrivalOptionsScreen'>().params;
  const { goBack } = useAppNavigation();
  const endForm = useEndForm();
  const terms = useExtendedListing({ listingId: listing.id, categoryId: listing.category });
  const { fieldValues, setFieldValues, isFreeCancelation, setIsFreeCancelation } = terms;
  const set = (changed: typeof fieldValues) => setFieldValues({ ...fieldValues, ...changed });

  const save = () => terms.submit(listing.id, () => endForm('arrival_options_saved', goBack));

  if (!terms.isLoaded) {
    return (
      <AppLayout headerText={strings('arrival_options')} backgroundColor={colors.GRAY_01}>
        <ScrollView>
          <NotLoaded request={terms.request} />
        </ScrollView>
      </AppLayout>
    );
  }
  return (
    <AppLayout headerText={strings('arrival_options')} backgroundColor={colors.GRAY_01}>
      <FormBody
        contentContainerStyle={styles.page}
        isSending={terms.isSending}
        bar={
          <BottomContainer>
            <TarvikButton
              title={strings('save')}
              loading={terms.upsertLoading}
              onPress={save}
              containerStyle={styles.grow}
            />
          </BottomContainer>
        }
      >
        <View>
          <TarvikFieldTitle title={strings('arrival_departure_time')} />
          <View style={styles.hours}>
            <HourDropdown
              drawerTitle={strings('check_in_hour')}
              placeholder={strings('arrival')}
              value={fieldValues.check_in_hour}
              onChange={(check_in_hour) => set({ check_in_hour })}
              containerStyle={styles.grow}
            />
            <TarvikText>-</TarvikText>
            <HourDropdown
              drawerTitle={strings('check_out_hour')}
              placeholder={strings('departure')}
              value={fieldValues.check_out_hour}
              onChange={(check_out_hour) => set({ check_out_hour })}
              containerStyle={styles.grow}
            />
          </View>
        </View>
        <TarvikTextInput
          title={strings('minimum_booking_days')}
          isCurrency
          keyboardType="numeric"
          value={String(fieldValues.minimum_booking_days ?? '')}
          onChangeText={(text) => set({ minimum_booking_days: readNumber(text) })}
        />
        <HourDropdown
          title={strings('last_time_to_book')}
          value={fieldValues.last_time_to_book}
          onChange={(last_time_to_book) => set({ last_time_to_book })}
        />
        <TarvikTextArea
          title={strings('daily_renting_booking_conditions')}
          value={fieldValues.daily_renting_booking_conditions ?? ''}
          onChangeText={(text) => set({ daily_renting_booking_conditions: text })}
        />
        <TarvikTextInput
          title={strings('insurance')}
          isCurrency
          keyboardType="numeric"
          valueLabel={strings('sar')}
          value={String(fieldValues.insurance ?? '')}
          onChangeText={(text) => set({ insurance: Number(text) })}
        />
        <TarvikSwitch
          title={strings('free_cancelation')}
          value={isFreeCancelation}
          onValueChange={(isOn) => {
            setIsFreeCancelation(isOn);
            if (!isOn) set({ daily_renting_grace_period: 0 });
          }}
        />
        {isFreeCancelation && (
          <TarvikTextInput
            title={strings('days_before_free_cancelation')}
            isCurrency
            keyboardType="numeric"
            value={String(fieldValues.daily_renting_grace_period ?? '')}
            onChangeText={(text) => set({ daily_renting_grace_period: readNumber(text) })}
          />
        )}
      </FormBody>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  hours: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
});
