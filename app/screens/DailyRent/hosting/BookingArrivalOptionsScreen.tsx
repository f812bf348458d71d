import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { AppLayout, BottomContainer } from '@/app/components';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { useExtendedListing } from '@/app/components/listing';
import { LoadingOrError } from '@/app/components/lists';
import { parseNumberInput } from '@/app/core/helpers';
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
  const endForm = useShowSuccessAndLeaveForm();
  const options = useExtendedListing({ listingId: listing.id, categoryId: listing.category });
  const { fieldValues, setFieldValues, isFreeCancelation, setIsFreeCancelation } = options;
  const updateFields = (changes: typeof fieldValues) => setFieldValues({ ...fieldValues, ...changes });

  const [isDaysMissing, setIsDaysMissing] = useState(false);
  const daysInput = useRef<TextInput>(null);
  const scrollView = useRef<ScrollView>(null);
  const save = () => {
    // Without days, the server would save that cancellation isn't free.
    if (isFreeCancelation && !fieldValues.daily_renting_grace_period) {
      setIsDaysMissing(true);
      daysInput.current?.focus();
      // The message appears below the last field.
      setTimeout(() => scrollView.current?.scrollToEnd(), 100);
      return;
    }
    options.submit(listing.id, () => endForm('arrival_options_saved', goBack));
  };

  if (!options.isLoaded) {
    return (
      <AppLayout headerText={strings('arrival_options')} backgroundColor={colors.GRAY_01}>
        <ScrollView>
          <LoadingOrError request={options.request} />
        </ScrollView>
      </AppLayout>
    );
  }
  return (
    <AppLayout headerText={strings('arrival_options')} backgroundColor={colors.GRAY_01}>
      <FormBody
        scrollViewRef={scrollView}
        contentContainerStyle={styles.page}
        isSending={options.isSending}
        footer={
          <BottomContainer>
            <TarvikButton
              title={strings('save')}
              loading={options.upsertLoading}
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
              onChange={(check_in_hour) => updateFields({ check_in_hour })}
              containerStyle={styles.grow}
            />
            <TarvikText>-</TarvikText>
            <HourDropdown
              drawerTitle={strings('check_out_hour')}
              placeholder={strings('departure')}
              value={fieldValues.check_out_hour}
              onChange={(check_out_hour) => updateFields({ check_out_hour })}
              containerStyle={styles.grow}
            />
          </View>
        </View>
        <TarvikTextInput
          title={strings('minimum_booking_days')}
          isCurrency
          keyboardType="numeric"
          value={String(fieldValues.minimum_booking_days ?? '')}
          onChangeText={(text) => updateFields({ minimum_booking_days: parseNumberInput(text) })}
        />
        <HourDropdown
          title={strings('last_time_to_book')}
          value={fieldValues.last_time_to_book}
          onChange={(last_time_to_book) => updateFields({ last_time_to_book })}
        />
        <TarvikTextArea
          title={strings('daily_renting_booking_conditions')}
          value={fieldValues.daily_renting_booking_conditions ?? ''}
          onChangeText={(text) => updateFields({ daily_renting_booking_conditions: text })}
        />
        <TarvikTextInput
          title={strings('insurance')}
          isCurrency
          keyboardType="numeric"
          valueLabel={strings('sar')}
          value={String(fieldValues.insurance ?? '')}
          onChangeText={(text) => updateFields({ insurance: Number(text) })}
        />
        <TarvikSwitch
          title={strings('free_cancelation')}
          value={isFreeCancelation}
          onValueChange={(isOn) => {
            setIsFreeCancelation(isOn);
            if (!isOn) updateFields({ daily_renting_grace_period: 0 });
          }}
        />
        {isFreeCancelation && (
          <TarvikTextInput
            ref={daysInput}
            title={strings('days_before_free_cancelation')}
            errorMessage={
              isDaysMissing && !fieldValues.daily_renting_grace_period
                ? strings('field_error_required')
                : undefined
            }
            isCurrency
            keyboardType="numeric"
            value={String(fieldValues.daily_renting_grace_period || '')}
            onChangeText={(text) => updateFields({ daily_renting_grace_period: parseNumberInput(text) })}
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
