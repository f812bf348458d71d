import { useMutation, useQuery } from '@tanstack/react-query';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { getById } from '@/app/api/listing';
import { getPublicInfo } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { parseListingNumber } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { isFinalFailure } from '@/app/core/request';
import { setInStorage } from '@/app/core/storage';
import { isValidPhone } from '@/app/domain';
import { showFeedButtonKey } from '@/app/state';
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

// All listing ids are lower than this number. A higher number must be a phone number.
const LISTING_ID_LIMIT = 99000000;
const recentKey = ['recentSearches'];
const refetchRecent = () => queryClient.invalidateQueries({ queryKey: recentKey });

async function findUserOrListing(number: string) {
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
  const { mutate: addRecentSearch } = useMutation({
    mutationFn: addToRecentSearches,
    onSuccess: refetchRecent,
  });
  const { mutate: clearRecent } = useMutation({ mutationFn: clearRecentSearches, onSuccess: refetchRecent });
  const lookup = useMutation({ mutationFn: findUserOrListing });

  const changeText = (number: string) => {
    if (number && number === appConfig.feedAccessCode) {
      setInStorage(showFeedButtonKey, true).then(() =>
        queryClient.invalidateQueries({ queryKey: ['getShowFeed'] }),
      );
    }
    // Don't parse text that has only digits. It may be a phone number, which would lose its leading zeros.
    const digits = /^\d*$/.test(number) ? number : parseListingNumber(number);
    if (digits === undefined) setError('error_only_phone_ad_number');
    else setText(String(digits));
  };

  const submit = (number: string) => {
    if (lookup.isPending) return;
    if (!isValidPhone(number) && !(Number.parseInt(number, 10) < LISTING_ID_LIMIT)) {
      setError('error_not_found');
      return;
    }
    hideErrorToast();
    // Pass the callbacks to `mutate`, not to `useMutation`. `mutate` doesn't call them after the user has
    // left this tab, so no other screen opens unexpectedly.
    lookup.mutate(number, {
      onSuccess: ({ user, listing }) => {
        if (user) navigate('ProfileScreen', { user_id: user.user_id });
        else if (listing) navigate('ListingScreen', { listing });
        else setError('error_not_found');
      },
      onError: (error) => isFinalFailure(error) && setError('error_not_found'),
    });
    Keyboard.dismiss();
    addRecentSearch(number);
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <TarvikTextInput
        title={strings('enter_id_or_phone_number')}
        keyboardType="number-pad"
        value={text}
        onChangeText={changeText}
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
              onPress={() => clearRecent()}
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
