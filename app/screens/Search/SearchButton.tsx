import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { getReadablePrice } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

/** Says how many listings the search has found. It runs by itself, so a press only closes. */
export function SearchButton({ onPress }: { onPress: () => void }) {
  const isLoading = useAppSelector((state) => state.general.isLoading);
  const total = useAppSelector((state) => state.listing.total);
  const count = total ? strings('search_button_count', { count: getReadablePrice(total) }) : '';

  return (
    <TarvikButton
      title={`${strings('search_button_text')} ${count}`}
      loading={isLoading}
      onPress={onPress}
      containerStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
