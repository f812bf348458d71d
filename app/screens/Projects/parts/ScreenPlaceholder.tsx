import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useLeaveWhenNotFound } from '@/app/components';
import { BackButton } from '@/app/components/listing';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { isFinalFailure } from '@/app/core/request';
import { colors, Loader } from '@/ui-kit';

/** Returns whether the requested item doesn't exist. */
export const isItemMissing = ({ data, isError, error }: UseQueryResult) =>
  data === null || (isError && !data && isFinalFailure(error));

interface ScreenPlaceholderProps {
  /** The query for the screen's item. If the item doesn't exist, the screen closes. */
  query: UseQueryResult;
  /** Shows a message that the item doesn't exist, instead of the usual toast. */
  showMissing?: () => void;
}

/** Shown instead of a screen until its data are loaded. */
export function ScreenPlaceholder({ query, showMissing }: ScreenPlaceholderProps) {
  const isMissing = isItemMissing(query);
  useLeaveWhenNotFound(isMissing, { showMessage: showMissing });
  const loader = <Loader overlay />;
  return (
    <View style={styles.page}>
      {isMissing ? (
        loader
      ) : (
        <LoadingOrError
          request={toRequestState(query, 'page_not_loaded')}
          placeholder={loader}
          empty={loader}
        />
      )}
      <BackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.GRAY_01 },
});
