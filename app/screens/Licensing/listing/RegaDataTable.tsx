import { StyleSheet, View } from 'react-native';
import { fromTheRight, strings, type TranslationKey } from '@/app/texts';
import { TarvikText, TwoToneTable } from '@/ui-kit';
import type { RegaListing } from './operations';

type Value = string | number | null | undefined;

const both = (first: Value, second: Value) => `${first ?? ''}/${second ?? ''}`;
const whether = (flag: boolean | null) => strings(flag ? 'exists' : 'not_exists');

const rowsOf = (record: RegaListing): [TranslationKey, Value][] => [
  ['advertiser_id', record.advertiser_id],
  ['ad_license_no', record.ad_license_number],
  ['deed_number', record.deed_number],
  ['advertiser_name', record.advertiser_name],
  ['advertiser_mobile', record.phone_number],
  ['bml_number', record.brokerage_and_marketing_license_number],
  ['is_constrained', whether(record.is_constrained)],
  ['is_pawned', whether(record.is_pawned)],
  ['rega_price', record.property_price],
  ['property_type', record.property_type],
  ['property_age', record.property_age],
  ['property_use', record.advertisement_type],
  ['rega_region', both(record.location_region, record.location_region_code)],
  ['rega_city', both(record.location_city, record.location_city_code)],
  ['rega_district', both(record.location_district, record.location_district_code)],
  ['postal_code', record.location_postal_code],
  ['additional_number', record.location_additional_number],
  ['rega_street_building', both(record.location_street, record.location_building_number)],
  ['lat_lng', both(record.location_latitude, record.location_longitude)],
  ['license_period', fromTheRight(`${record.creation_date ?? ''} -${record.end_date ?? ''}`)],
];

// Dates and numbers stay in one piece.
const isNumber = (value: Value) => /^[\u200f\d\s./-]+$/.test(String(value));

interface RegaDataTableProps {
  regaData?: RegaListing | null;
  firstRowIsWhite?: boolean;
}

/** A license's record, as the regulator has it. */
export function RegaDataTable({ regaData, firstRowIsWhite }: RegaDataTableProps) {
  if (!regaData) return null;
  return (
    <TwoToneTable firstRowIsWhite={firstRowIsWhite}>
      {rowsOf(regaData).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <TarvikText type="body-2" containerStyle={styles.cell}>
            {strings(label)}
          </TarvikText>
          <View style={styles.value}>
            <TarvikText type="body-2" fontWeight="regular" numberOfLines={isNumber(value) ? 1 : undefined}>
              {value}
            </TarvikText>
          </View>
        </View>
      ))}
    </TwoToneTable>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 8, paddingVertical: 8 },
  cell: { flex: 1 },
  value: { flex: 1, alignItems: 'flex-end' },
});
