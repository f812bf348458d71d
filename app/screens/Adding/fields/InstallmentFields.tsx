import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { FieldAnchor, type FieldRegistry } from '@/app/components/form';
import { strings, type TranslationKey } from '@/app/texts';
import { border, colors, rounded, TarvikSwitch, TarvikText, TarvikTextInput, WithError } from '@/ui-kit';
import { parseAmount } from './calculateLinkedPrices';
import { useEditableListingDraft } from './useDraftFields';
import type { DraftErrors } from './validateListingDraft';

const plans = [
  { key: 'price_2_payments', count: 2 },
  { key: 'price_4_payments', count: 4 },
  { key: 'price_12_payments', count: 12 },
] as const;

type Key = (typeof plans)[number]['key'];

const noInstallments = Object.fromEntries(plans.map(({ key }) => [key, null]));
const headings: TranslationKey[] = ['installment_count', 'annual_total', 'each_payment_amount'];

interface InstallmentsProps {
  errors: DraftErrors;
  fieldRegistry: FieldRegistry;
}

/**
 * Shows the installment plans. The draft stores only the yearly total of each plan. The amount of each
 * payment is calculated from the total.
 */
function InstallmentsTable({ errors, fieldRegistry }: InstallmentsProps) {
  const { draft, set } = useEditableListingDraft();
  const [payments, setPayments] = useState<Partial<Record<Key, string>>>({});
  const totals = useRef<(TextInput | null)[]>([]);

  return (
    <View style={styles.table}>
      <View style={styles.row}>
        {headings.map((heading) => (
          <TarvikText
            key={heading}
            type="body-3"
            fontWeight="regular"
            containerStyle={[styles.cell, heading === 'installment_count' && styles.name]}
          >
            {strings(heading)}
          </TarvikText>
        ))}
      </View>
      {plans.map(({ key, count }, index) => {
        const total = draft[key];
        const payment = total === '' ? '' : Math.ceil(parseAmount(total) / count);
        const cell = {
          isCurrency: true,
          keyboardType: 'numeric',
          placeholder: strings('enter_here'),
          containerStyle: styles.cell,
        } as const;
        return (
          <FieldAnchor key={key} registry={fieldRegistry} name={key} style={styles.line}>
            <WithError errorMessage={errors[key]?.message} style={styles.error}>
              <View style={styles.row}>
                <TarvikText type="body-3" containerStyle={[styles.cell, styles.name]}>
                  {strings(key)}
                </TarvikText>
                <TarvikTextInput
                  {...cell}
                  ref={(input) => {
                    totals.current[index] = input;
                  }}
                  accessibilityLabel={`${strings(key)}, ${strings('annual_total')}`}
                  value={String(total ?? '')}
                  onChangeText={(text) => {
                    setPayments({ ...payments, [key]: undefined });
                    set({ [key]: text });
                  }}
                  returnKeyType={index + 1 < plans.length ? 'next' : 'done'}
                  onSubmitEditing={() => totals.current[index + 1]?.focus()}
                />
                <TarvikTextInput
                  {...cell}
                  accessibilityLabel={`${strings(key)}, ${strings('each_payment_amount')}`}
                  value={payments[key] ?? String(payment)}
                  onChangeText={(text) => {
                    setPayments({ ...payments, [key]: text });
                    set({ [key]: text && parseAmount(text) * count });
                  }}
                />
              </View>
            </WithError>
          </FieldAnchor>
        );
      })}
    </View>
  );
}

/** Lets the user offer the yearly rent in installments. */
export function InstallmentFields(props: InstallmentsProps) {
  const { draft, set } = useEditableListingDraft();
  const isOffered = Boolean(draft.haveInstallments);
  return (
    <View style={styles.section}>
      <TarvikSwitch
        title={strings('is_installment_available')}
        value={isOffered}
        onValueChange={(haveInstallments) => set({ ...noInstallments, haveInstallments })}
      />
      {isOffered && <InstallmentsTable {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  table: { ...border.gray_2, ...rounded.sm, borderWidth: 1, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { borderTopWidth: 1, borderColor: colors.GRAY_02 },
  error: { marginTop: 0, padding: 4 },
  cell: { flex: 1, padding: 4 },
  // Keep the first column narrow, so that amounts with 7 digits fit into the other columns on small screens.
  name: { flex: 0.6 },
});
