import BookOpen from 'lucide-react-native/icons/book-open';
import ListTodo from 'lucide-react-native/icons/list-todo';
import Search from 'lucide-react-native/icons/search';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, TarvikText, TarvikTextInput, TopAppBar } from '@/ui-kit';
import type { CrmList } from './useCrmList';

const icon = { size: 30, color: colors.PRIMARY };

function SearchHeader({ phone, setPhone, resetSearch }: CrmList) {
  return (
    <TopAppBar
      goBack={resetSearch}
      center={
        <TarvikTextInput
          autoFocus
          background="gray"
          keyboardType="phone-pad"
          placeholder={strings('enter_client_number')}
          endIcon={{ icon: Search }}
          value={phone}
          onChangeText={setPhone}
        />
      }
    />
  );
}

export function ClientsHeader({ crm }: { crm: CrmList }) {
  const { navigate } = useAppNavigation();
  if (crm.isSearching) return <SearchHeader {...crm} />;
  return (
    <TopAppBar
      center={
        <View style={styles.title}>
          <TarvikText type="subtitle-2" isHeading>
            {strings('my_clients')}
          </TarvikText>
          <ClickableIcon
            icon={BookOpen}
            color={colors.PRIMARY}
            accessibilityLabel={strings('tarvik_app_crm_guide')}
            onPress={() => navigate('TarvikCRMGuideScreen')}
          />
        </View>
      }
      right={
        <View style={styles.icons}>
          <ClickableIcon
            {...icon}
            icon={ListTodo}
            accessibilityLabel={strings('tasks')}
            onPress={() => navigate('CRMTasksListScreen')}
          />
          <ClickableIcon
            {...icon}
            icon={UserPlus}
            accessibilityLabel={strings('new_client')}
            onPress={() => navigate('CRMNewClientScreen')}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icons: { flexDirection: 'row', gap: 20 },
});
