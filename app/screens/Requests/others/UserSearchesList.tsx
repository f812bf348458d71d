import { useQuery } from '@tanstack/react-query';
import UserSearchIcon from 'lucide-react-native/icons/user-search';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDailyQuota, type UserSearch } from '@/app/api/requests';
import { EmptyStateNotice, PagedList } from '@/app/components/lists';
import { MapIcon, useExpandButtonOnScroll } from '@/app/components/map';
import { appConfig } from '@/app/core/config';
import { useUserQueryKey } from '@/app/state';
import { strings } from '@/app/texts';
import { getSize, Loader, TarvikButton, TarvikModal, TarvikText, TarvikTextButton } from '@/ui-kit';
import { UserSearchCard } from './UserSearchCard';
import { useFetchUserSearches } from './useFetchUserSearches';

const renderRow = (userSearch: UserSearch) => (
  <View style={styles.row}>
    <UserSearchCard userSearch={userSearch} />
  </View>
);

export function UserSearchesList() {
  const list = useFetchUserSearches();
  const { data: quota, isLoading } = useQuery({
    queryKey: useUserQueryKey(['getDailyQuota']),
    queryFn: getDailyQuota,
  });
  const [isQuotaInfoOpen, setIsQuotaInfoOpen] = useState(false);
  const { isWide, handlers } = useExpandButtonOnScroll();
  if (isLoading) return <Loader overlay />;

  const remaining = quota?.remaining?.[appConfig.lang];
  const close = () => setIsQuotaInfoOpen(false);
  return (
    <View style={styles.page}>
      <PagedList
        list={list}
        renderRow={renderRow}
        endThreshold={0.1}
        scrollEventThrottle={16}
        {...handlers}
        ListHeaderComponent={
          remaining ? (
            <TarvikTextButton
              title={remaining}
              onPress={() => setIsQuotaInfoOpen(true)}
              containerStyle={styles.quota}
            />
          ) : null
        }
        empty={<EmptyStateNotice icon={UserSearchIcon} hint={strings('no_alerts_msg')} />}
      />
      <View style={styles.map} pointerEvents="box-none">
        <MapIcon iconSize={30} isExpanded={isWide} />
      </View>
      <TarvikModal
        visible={isQuotaInfoOpen}
        dismissable
        onDismiss={close}
        accessibilityLabel={strings('daily_quota')}
        containerStyle={styles.dialog}
      >
        <TarvikText type="subtitle-2">{strings('daily_quota')}</TarvikText>
        <TarvikText>{quota?.info?.[appConfig.lang]}</TarvikText>
        <TarvikButton type="outline" title={strings('ok')} onPress={close} />
      </TarvikModal>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { marginHorizontal: 12, marginTop: 12 },
  quota: { alignSelf: 'center', marginTop: 12 },
  map: { position: 'absolute', bottom: getSize(70, 1).width, start: getSize(10, 1).width, zIndex: 2 },
  dialog: { gap: 12 },
});
