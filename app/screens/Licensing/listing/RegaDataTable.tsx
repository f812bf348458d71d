import { StyleSheet, View } from 'react-native';
import { startFromRightInArabic, strings, type TranslationKey } from '@/app/texts';
import { TarvikText, TwoToneTable } from '@/ui-kit';
import type { RegaListing } from './operations';

type Value = string | number | null | undefined;

const joinWithSlash = (first: Value, second: Value) => `${first ?? ''}/${second ?? ''}`;
const formatExists = (flag: boolean | null) => strings(flag ? 'exists' : 'not_exists');

const buildRows = (record: RegaListing): [TranslationKey, Value][] => [
  ['advertiser_id', record.advertiser_id],
  ['ad_license_no', record.ad_license_number],
  ['deed_number', record.deed_number],
  ['advertiser_name', record.advertiser_name],
  ['advertiser_mobile', record.phone_number],
  ['bml_number', record.brokerage_and_marketing_license_number],
  ['is_constrained', formatExists(record.is_constrained)],
  ['is_pawned', formatExists(record.is_pawned)],
  ['rega_price', record.property_price],
  ['property_type', record.property_type],
  ['property_age', record.property_age],
  ['property_use', record.advertisement_type],
  ['rega_region', joinWithSlash(record.location_region, record.location_region_code)],
  ['rega_city', joinWithSlash(record.location_city, record.location_city_code)],
  ['rega_district', joinWithSlash(record.location_district, record.location_district_code)],
  ['postal_code', record.location_postal_code],
  ['additional_number', record.location_additional_number],
  ['rega_street_building', joinWithSlash(record.location_street, record.location_building_number)],
  ['lat_lng', joinWithSlash(record.location_latitude, record.location_longitude)],
  ['license_period', startFromRightInArabic(`${record.creation_date ?? ''} -${record.end_date ?? ''}`)],
];

// Matches dates and numbers, which must not wrap onto a second line.
const isDateOrNumber = (value: Value) => /^[\u200f\d\s./-]+$/.test(String(value));

interface RegaDataTableProps {
  regaData?: RegaListing | null;
  firstRowIsWhite?: boolean;
}

export function RegaDataTable({ regaData, firstRowIsWhite }: RegaDataTableProps) {
  if (!regaData) return null;
  return (
    <TwoToneTable firstRowIsWhite={firstRowIsWhite}>
      {buildRows(regaData).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <TarvikText type="body-2" containerStyle={styles.cell}>
            {strings(label)}
          </TarvikText>
          <View style={styles.value}>
            <TarvikText
              type="body-2"
              fontWeight="regular"
              numberOfLines={isDateOrNumber(value) ? 1 : undefined}
            >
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
