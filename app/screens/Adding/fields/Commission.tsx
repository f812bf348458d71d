import { StyleSheet, View } from 'react-native';
import { FieldSpot, type FieldSpots } from '@/app/components/form';
import { strings } from '@/app/texts';
import { colors, TarvikButtonsGroup, TarvikSwitch, TarvikTextInput } from '@/ui-kit';
import type { DraftErrors } from './checkDraft';
import { useDraftValues } from './useDraftFields';

const USUAL_PERCENTAGE = '2.5';

const none = {
  commission_type: undefined,
  commission_amount: undefined,
  commission_percentage: undefined,
};

/** What is due to a broker on top of the price. */
export function Commission({ errors, spots }: { errors: DraftErrors; spots: FieldSpots }) {
  const { draft, change } = useDraftValues();
  const { commission_type: type } = draft;
  const isFlat = type === 'flat';
  const field = isFlat ? 'commission_amount' : 'commission_percentage';
  const error = (key: string) => {
    const errorMessage = errors[key]?.message;
    return { errorMessage, showErrorMessage: Boolean(errorMessage) };
  };

  return (
    <View style={styles.section}>
      <TarvikSwitch
        title={strings('commission_question')}
        value={Boolean(draft.haveCommission)}
        onValueChange={(haveCommission) =>
          change({
            ...none,
            ...(haveCommission && {
              commission_type: 'percentage',
              commission_percentage: USUAL_PERCENTAGE,
            }),
            haveCommission,
          })
        }
      />
      {Boolean(draft.haveCommission) && (
        <FieldSpot spots={spots} name="commission_type">
          <TarvikButtonsGroup
            {...error('commission_type')}
            items={[
              { label: strings('percentage'), value: 'percentage' },
              { label: strings('flat'), value: 'flat' },
            ]}
            value={(type as string | undefined) ?? null}
            onChangeSelection={({ value }) => change({ ...none, commission_type: value ?? 'percentage' })}
          />
        </FieldSpot>
      )}
      {Boolean(draft.haveCommission && type) && (
        <FieldSpot key={field} spots={spots} name={field}>
          <TarvikTextInput
            {...error(field)}
            title={strings(field)}
            placeholder={strings(field)}
            keyboardType="numeric"
            isCurrency={isFlat}
            valueLabel={isFlat ? strings('riyals') : '%'}
            value={String(draft[field] ?? '')}
            onChangeText={(text) => change({ [field]: text })}
          />
        </FieldSpot>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: 16, borderTopWidth: 1, borderColor: colors.GRAY_02 },
});
