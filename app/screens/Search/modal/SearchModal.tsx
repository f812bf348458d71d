import Building2 from 'lucide-react-native/icons/building-2';
import MapIcon from 'lucide-react-native/icons/map';
import QrCode from 'lucide-react-native/icons/qr-code';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { requestCameraPermissions } from '@/app/core/permissions';
import { useAppSelector } from '@/app/core/store';
import { useCloseModal, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, getSize } from '@/ui-kit';
import { MapFilters } from '../filters/MapFilters';
import { MobileFilter } from '../number/MobileFilter';
import { PlanFilters } from '../plan/PlanFilters';
import { SearchTypeButton } from './SearchTypeButton';

const panels = { filter: MapFilters, mobile: MobileFilter, plan: PlanFilters };

const RIYADH = 21;
const AD_DIRIYAH = 16;
const ICON_SIZE = getSize(30).width;
const FIRST_ICON_SIZE = getSize(34).width;

export function SearchModal() {
  const [tab, setTab] = useState<keyof typeof panels>('filter');
  const hasPlans = useAppSelector(({ filter }) => [RIYADH, AD_DIRIYAH].includes(filter.city.city_id));
  const { user } = useUser();
  const { navigate } = useAppNavigation();
  const closeModal = useCloseModal();
  const Panel = panels[tab];

  const openPlans = () => {
    if (user) setTab('plan');
    else navigate('LoginScreen', { returnToModal: 'plan' });
  };

  async function openScanner() {
    if (await requestCameraPermissions()) navigate('BarCodeReaderScreen');
    else closeModal();
  }

  return (
    <View style={styles.modal}>
      <View style={styles.tabs} accessibilityRole="tablist">
        <SearchTypeButton
          title={strings('property_type')}
          icon={<Building2 size={FIRST_ICON_SIZE} color={colors.PRIMARY} strokeWidth={1.5} />}
          isSelected={tab === 'filter'}
          onPress={() => setTab('filter')}
        />
        <SearchTypeButton
          title={strings('mobile_#')}
          icon={<Smartphone size={ICON_SIZE} color={colors.GRAY_05} strokeWidth={1.5} />}
          isSelected={tab === 'mobile'}
          onPress={() => setTab('mobile')}
        />
        {hasPlans && (
          <SearchTypeButton
            title={strings('parcel_plan_search')}
            icon={<MapIcon size={ICON_SIZE} color={colors.GRAY_05} strokeWidth={1.5} />}
            isSelected={tab === 'plan'}
            onPress={openPlans}
          />
        )}
        <SearchTypeButton
          title={strings('search_by_barcode')}
          icon={<QrCode size={ICON_SIZE} color={colors.GRAY_05} strokeWidth={1.5} />}
          onPress={openScanner}
        />
      </View>
      <Panel />
    </View>
  );
}

const styles = StyleSheet.create({
  modal: { flex: 1 },
  tabs: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 8,
    paddingTop: 4,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.GRAY_01,
  },
});
