import { StyleSheet, View } from 'react-native';
import { FieldAnchor, type FieldRegistry } from '@/app/components/form';
import { strings } from '@/app/texts';
import { colors, TarvikButtonsGroup, TarvikSwitch, TarvikTextInput } from '@/ui-kit';
import { useEditableListingDraft } from './useDraftFields';
import type { DraftErrors } from './validateListingDraft';

const USUAL_PERCENTAGE = '2.5';

const noCommission = {
  commission_type: undefined,
  commission_amount: undefined,
  commission_percentage: undefined,
};

/** Shows the inputs for the broker's commission, which is paid in addition to the price. */
export function CommissionFields({
  errors,
  fieldRegistry,
}: {
  errors: DraftErrors;
  fieldRegistry: FieldRegistry;
}) {
  const { draft, set } = useEditableListingDraft();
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
          set({
            ...noCommission,
            ...(haveCommission && {
              commission_type: 'percentage',
              commission_percentage: USUAL_PERCENTAGE,
            }),
            haveCommission,
          })
        }
      />
      {Boolean(draft.haveCommission) && (
        <FieldAnchor registry={fieldRegistry} name="commission_type">
          <TarvikButtonsGroup
            {...error('commission_type')}
            items={[
              { label: strings('percentage'), value: 'percentage' },
              { label: strings('flat'), value: 'flat' },
            ]}
            value={(type as string | undefined) ?? null}
            onChangeSelection={({ value }) =>
              set({ ...noCommission, commission_type: value ?? 'percentage' })
            }
          />
        </FieldAnchor>
      )}
      {Boolean(draft.haveCommission && type) && (
        <FieldAnchor key={field} registry={fieldRegistry} name={field}>
          <TarvikTextInput
            {...error(field)}
            title={strings(field)}
            placeholder={strings(field)}
            keyboardType="numeric"
            isCurrency={isFlat}
            valueLabel={isFlat ? strings('riyals') : '%'}
            value={String(draft[field] ?? '')}
            onChangeText={(text) => set({ [field]: text })}
          />
        </FieldAnchor>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: 16, borderTopWidth: 1, borderColor: colors.GRAY_02 },
});
