import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { getReadablePrice } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

/**
 * Button with the number of found listings. The search runs automatically, so a press only closes the search
 * form.
 */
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
