import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { FieldSpot, type FieldSpots } from '@/app/components/form';
import { readNumber } from '@/app/core/helpers';
import { strings, type TranslationKey } from '@/app/texts';
import { border, colors, rounded, TarvikSwitch, TarvikText, TarvikTextInput, WithError } from '@/ui-kit';
import type { DraftErrors } from './checkDraft';
import { useDraftValues } from './useDraftFields';

const ways = [
  { key: 'price_2_payments', count: 2 },
  { key: 'price_4_payments', count: 4 },
  { key: 'price_12_payments', count: 12 },
] as const;

type Key = (typeof ways)[number]['key'];

const none = Object.fromEntries(ways.map(({ key }) => [key, null]));
const headings: TranslationKey[] = ['installment_count', 'annual_total', 'each_payment_amount'];

const read = (typed: unknown) => readNumber(String(typed ?? '')) ?? 0;

interface InstallmentsProps {
  errors: DraftErrors;
  spots: FieldSpots;
}

/** Only the total of a row is kept: its payment follows from it. */
function InstallmentsTable({ errors, spots }: InstallmentsProps) {
  const { draft, change } = useDraftValues();
  const [payments, setPayments] = useState<Partial<Record<Key, string>>>({});
  const totals = useRef<(TextInput | null)[]>([]);

  return (
    <View>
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
        {ways.map(({ key, count }, index) => {
          const total = draft[key];
          const payment = total === '' ? '' : Math.ceil(read(total) / count);
          const cell = {
            isCurrency: true,
            keyboardType: 'numeric',
            placeholder: strings('enter_here'),
            containerStyle: styles.cell,
          } as const;
          return (
            <FieldSpot key={key} spots={spots} name={key} style={styles.line}>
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
                      change({ [key]: text });
                    }}
                    returnKeyType={index + 1 < ways.length ? 'next' : 'done'}
                    onSubmitEditing={() => totals.current[index + 1]?.focus()}
                  />
                  <TarvikTextInput
                    {...cell}
                    accessibilityLabel={`${strings(key)}, ${strings('each_payment_amount')}`}
                    value={payments[key] ?? String(payment)}
                    onChangeText={(text) => {
                      setPayments({ ...payments, [key]: text });
                      change({ [key]: text && read(text) * count });
                    }}
                  />
                </View>
              </WithError>
            </FieldSpot>
          );
        })}
      </View>
    </View>
  );
}

/** The ways to pay a year's rent in parts. */
export function Installments(props: InstallmentsProps) {
  const { draft, change } = useDraftValues();
  const isOffered = Boolean(draft.haveInstallments);
  return (
    <View style={styles.section}>
      <TarvikSwitch
        title={strings('is_installment_available')}
        value={isOffered}
        onValueChange={(haveInstallments) => change({ ...none, haveInstallments })}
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
  // An amount of seven digits has to fit into the others, also on a small screen.
  name: { flex: 0.6 },
});
