import { useMutation, useQuery } from '@tanstack/react-query';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { getById } from '@/app/api/listing';
import { getPublicInfo } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { readListingNumber } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { isRejection } from '@/app/core/request';
import { setInStorage } from '@/app/core/storage';
import { isValidPhone } from '@/app/domain';
import { showFeedKey } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import {
  BaseTarvikPressable,
  ClickableIcon,
  colors,
  hideErrorToast,
  Loader,
  TarvikButton,
  TarvikText,
  TarvikTextInput,
} from '@/ui-kit';
import { addToRecentSearches, clearRecentSearches, fetchRecentSearches } from './recentSearches';

// No listing has a number as high as this.
const LISTING_LIMIT = 99000000;
const recentKey = ['recentSearches'];
const refetchRecent = () => queryClient.invalidateQueries({ queryKey: recentKey });

async function find(number: string) {
  if (isValidPhone(number)) return { user: await getPublicInfo({ phone: number }) };
  return { listing: await getById(Number(number)) };
}

export function MobileFilter() {
  const { navigate } = useAppNavigation();
  const [text, setText] = useState('');
  const [error, setError] = useState<TranslationKey>();
  const { data = [] } = useQuery({
    queryKey: recentKey,
    queryFn: fetchRecentSearches,
    networkMode: 'always',
  });
  const recent = data.filter(Boolean);
  const { mutate: remember } = useMutation({ mutationFn: addToRecentSearches, onSuccess: refetchRecent });
  const { mutate: forget } = useMutation({ mutationFn: clearRecentSearches, onSuccess: refetchRecent });
  const lookup = useMutation({ mutationFn: find });

  const type = (number: string) => {
    if (number && number === appConfig.feedAccessCode) {
      setInStorage(showFeedKey, true).then(() =>
        queryClient.invalidateQueries({ queryKey: ['getShowFeed'] }),
      );
    }
    // A phone number keeps its zeros.
    const digits = /^\d*$/.test(number) ? number : readListingNumber(number);
    if (digits === undefined) setError('error_only_phone_ad_number');
    else setText(String(digits));
  };

  const submit = (number: string) => {
    if (lookup.isPending) return;
    if (!isValidPhone(number) && !(Number.parseInt(number, 10) < LISTING_LIMIT)) {
      setError('error_not_found');
      return;
    }
    hideErrorToast();
    // Not reported to a tab that has been left in the meantime.
    lookup.mutate(number, {
      onSuccess: ({ user, listing }) => {
        if (user) navigate('ProfileScreen', { user_id: user.user_id });
        else if (listing) navigate('ListingScreen', { listing });
        else setError('error_not_found');
      },
      onError: (error) => isRejection(error) && setError('error_not_found'),
    });
    Keyboard.dismiss();
    remember(number);
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <TarvikTextInput
        title={strings('enter_id_or_phone_number')}
        keyboardType="number-pad"
        value={text}
        onChangeText={type}
        onSubmitEditing={() => submit(text)}
        errorMessage={error && strings(error)}
        showErrorMessage={Boolean(error)}
      />
      <TarvikButton title={strings('search')} onPress={() => submit(text)} />
      {lookup.isPending && <Loader />}
      {recent.length > 0 && (
        <View style={styles.recent}>
          <View style={styles.header}>
            <TarvikText fontWeight="bold">{strings('recent_searches')}</TarvikText>
            <ClickableIcon
              icon={Trash2}
              size={28}
              color={colors.GRAY_04}
              accessibilityLabel={strings('clear')}
              onPress={() => forget()}
            />
          </View>
          {recent.map((number) => (
            <BaseTarvikPressable
              key={number}
              accessibilityRole="button"
              accessibilityLabel={number}
              style={styles.row}
              onPress={() => submit(number)}
            >
              <TarvikText color={colors.GRAY_05}>{number}</TarvikText>
            </BaseTarvikPressable>
          ))}
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  recent: { marginTop: 8 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  row: { paddingVertical: 14, borderBottomWidth: 1, borderBottomColor: colors.GRAY_01 },
});
