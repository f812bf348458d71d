import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, BottomContainer } from '@/app/components';
import { ListingSummary } from '@/app/components/listing';
import { convertPointsToSar, convertSarToPoints } from '@/app/core/helpers';
import { useUnsavedInput } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, FormBody, TarvikButton, TarvikText, TarvikTextInput } from '@/ui-kit';
import { Duration } from './Duration';

const LEAST_BUDGET = 10;

export interface Terms {
  /** The daily budget. */
  points: number;
  /** 0 when the campaign runs until the listing closes. */
  endDate: number;
}

interface TermsFormProps {
  listing: ListingFields;
  initial: Terms;
  /** The end date that is filled in when the user asks for one. */
  proposeEnd: () => number;
  submitTitle: string;
  isBusy: boolean;
  isUnitFirst?: boolean;
  onSubmit: (terms: Terms) => void;
  onPreview: (terms: Terms) => void;
}

const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.part}>
    <TarvikText fontWeight="medium">{title}</TarvikText>
    {children}
  </View>
);

/** What a campaign costs a day, and how long it runs. */
export function TermsForm({ listing, initial, proposeEnd, isUnitFirst, isBusy, ...props }: TermsFormProps) {
  const [budget, setBudget] = useState(String(convertPointsToSar(initial.points)));
  const [endDate, setEndDate] = useState(initial.endDate);
  useUnsavedInput(budget);
  useUnsavedInput(endDate);
  const isTooLow = Number(budget) < LEAST_BUDGET;
  const terms = { points: convertSarToPoints(Number(budget)), endDate };
  const riyals = strings('riyals');

  return (
    <AppLayout headerText={strings('promote_listing')} backgroundColor={colors.GRAY_01}>
      <FormBody
        contentContainerStyle={styles.content}
        isSending={isBusy}
        bar={
          <BottomContainer style={styles.bar}>
            <TarvikButton
              type="outline"
              color="secondary"
              title={strings('preview_appearance')}
              disabled={isTooLow || isBusy}
              containerStyle={styles.button}
              onPress={() => props.onPreview(terms)}
            />
            <TarvikButton
              title={props.submitTitle}
              disabled={isTooLow}
              loading={isBusy}
              containerStyle={styles.button}
              onPress={() => props.onSubmit(terms)}
            />
          </BottomContainer>
        }
      >
        <TarvikText>{strings('please_specify_daily_budget_and_campaign_duration')}</TarvikText>
        <Part title={strings('selected_listing')}>
          <View style={styles.listing}>
            <ListingSummary listing={listing} disabled showRefresh={false} />
          </View>
        </Part>
        <TarvikTextInput
          title={strings('daily_budget')}
          isCurrency
          keyboardType="decimal-pad"
          value={budget}
          onChangeText={setBudget}
          {...(isUnitFirst ? { prefixLabel: riyals } : { valueLabel: riyals })}
          errorMessage={isTooLow ? strings('minimum_points_error') : undefined}
        />
        <Part title={strings('campaign_duration')}>
          <Duration endDate={endDate} setEndDate={setEndDate} proposeEnd={proposeEnd} />
        </Part>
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
  // The row keeps its own distance from the sides.
  listing: { marginHorizontal: -16 },
  bar: { gap: 12 },
  button: { flex: 1 },
});
