import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, BottomContainer } from '@/app/components';
import { ListingSummary } from '@/app/components/listing';
import { convertPointsToSar, convertSarToPoints } from '@/app/core/helpers';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, FormBody, TarvikButton, TarvikText, TarvikTextInput } from '@/ui-kit';
import { CampaignDurationPicker } from './CampaignDurationPicker';

const MIN_BUDGET = 10;

export interface CampaignSettings {
  /** The daily budget in points. */
  points: number;
  /** The end date, or 0 if the campaign runs until the listing closes. */
  endDate: number;
}

interface CampaignSettingsFormProps {
  listing: ListingFields;
  initial: CampaignSettings;
  /** Undefined for a new campaign. */
  startDate?: number;
  submitTitle: string;
  isBusy: boolean;
  isUnitFirst?: boolean;
  onSubmit: (settings: CampaignSettings) => void;
  onPreview: (settings: CampaignSettings) => void;
}

const FormSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.part}>
    <TarvikText fontWeight="medium">{title}</TarvikText>
    {children}
  </View>
);

export function CampaignSettingsForm({
  listing,
  initial,
  startDate,
  isUnitFirst,
  isBusy,
  ...props
}: CampaignSettingsFormProps) {
  const [budget, setBudget] = useState(String(convertPointsToSar(initial.points)));
  const [endDate, setEndDate] = useState(initial.endDate);
  useMarkUnsavedInput(budget);
  useMarkUnsavedInput(endDate);
  const isTooLow = Number(budget) < MIN_BUDGET;
  const settings = { points: convertSarToPoints(Number(budget)), endDate };
  const riyals = strings('riyals');

  return (
    <AppLayout headerText={strings('promote_listing')} backgroundColor={colors.GRAY_01}>
      <FormBody
        contentContainerStyle={styles.content}
        isSending={isBusy}
        footer={
          <BottomContainer style={styles.bar}>
            <TarvikButton
              type="outline"
              color="secondary"
              title={strings('preview_appearance')}
              disabled={isTooLow || isBusy}
              containerStyle={styles.button}
              onPress={() => props.onPreview(settings)}
            />
            <TarvikButton
              title={props.submitTitle}
              disabled={isTooLow}
              loading={isBusy}
              containerStyle={styles.button}
              onPress={() => props.onSubmit(settings)}
            />
          </BottomContainer>
        }
      >
        <TarvikText>{strings('please_specify_daily_budget_and_campaign_duration')}</TarvikText>
        <FormSection title={strings('selected_listing')}>
          <View style={styles.listing}>
            <ListingSummary listing={listing} disabled showRefresh={false} />
          </View>
        </FormSection>
        <TarvikTextInput
          title={strings('daily_budget')}
          isCurrency
          keyboardType="decimal-pad"
          value={budget}
          onChangeText={setBudget}
          {...(isUnitFirst ? { prefixLabel: riyals } : { valueLabel: riyals })}
          errorMessage={isTooLow ? strings('minimum_points_error') : undefined}
        />
        <FormSection title={strings('campaign_duration')}>
          <CampaignDurationPicker startDate={startDate} endDate={endDate} setEndDate={setEndDate} />
        </FormSection>
        <TarvikText type="caption-1" color={colors.GRAY_05}>
          {strings('budget_note')}
        </TarvikText>
      </FormBody>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  part: { gap: 8 },
  // `ListingSummary` has its own side margins, so cancel the padding of the form.
  listing: { marginHorizontal: -16 },
  bar: { gap: 12 },
  button: { flex: 1 },
});
