import { StyleSheet } from 'react-native';
import { refetchFailedQueries } from '@/app/core/queryClient';
import { useListingSearchStatus } from '@/app/screens/Search';
import { strings } from '@/app/texts';
import { getStatusBarHeight } from '@/platform/window';
import { colors, hideErrorToast, TarvikShadow, TarvikText, TarvikTextButton } from '@/ui-kit';

/**
 * Explains why the map shows no results, or only old results: no internet, an error, or no listings found.
 */
export function SearchStatusNotice() {
  const { isFetching, isError, isPaused, isEmpty } = useListingSearchStatus();
  if (isFetching || !(isError || isPaused || isEmpty)) return null;
  const reason = isPaused
    ? 'error_no_internet_connection'
    : isError
      ? 'listings_not_loaded'
      : 'error_no_ads_all';

  const searchAgain = () => {
    hideErrorToast();
    refetchFailedQueries();
  };

  return (
    <TarvikShadow size="sm" containerStyle={styles.notice}>
      <TarvikText type="body-2" textAlign="center" containerStyle={styles.text}>
        {strings(reason)}
      </TarvikText>
      {isError && <TarvikTextButton title={strings('retry')} onPress={searchAgain} />}
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  notice: {
    position: 'absolute',
    top: (getStatusBarHeight() ?? 0) + 190,
    alignSelf: 'center',
    maxWidth: '80%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.WHITE,
  },
});
