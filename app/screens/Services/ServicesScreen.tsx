import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import { StyleSheet, View } from 'react-native';
import { AppLayout, BottomTabsFiller } from '@/app/components';
import { ListNotice } from '@/app/components/lists';
import { appConfig, deviceInfo } from '@/app/core/config';
import { strings } from '@/app/texts';
import { colors, TarvikText, TopAppBar } from '@/ui-kit';
import { LanguageSwitch } from './LanguageSwitch';

export function ServicesScreen() {
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('services')} right={<LanguageSwitch />} />}
    >
      <View style={styles.body}>
        <ListNotice icon={LayoutGrid} title={strings('not_available_yet')} />
        <TarvikText type="body-3" color={colors.GRAY_04} textAlign="center">
          {`v ${deviceInfo.version} ${appConfig.env === 'development' ? 'Development' : ''}`}
        </TarvikText>
      </View>
      <BottomTabsFiller />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, justifyContent: 'space-between', padding: 16 } });
