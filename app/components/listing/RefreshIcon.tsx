import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet, View } from 'react-native';
import { refresh } from '@/app/api/listing';
import type { ElasticListing } from '@/app/domain';
import { restartSearch } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, Spinner, TarvikShadow, toast } from '@/ui-kit';
import { useSubmit } from '../useSubmit';

/** Returns whether a listing can be refreshed. Listings with a future `last_update` can't be refreshed. */
export const isLastUpdateInPast = ({ last_update }: Pick<ElasticListing, 'last_update'>) =>
  Date.now() / 1000 - last_update > -1;

export function RefreshIcon({ listing }: { listing: ElasticListing }) {
  const { submit, isPending } = useSubmit(['refresh', listing.id], async () => {
    await refresh(listing.id);
    restartSearch();
    toast({ body: strings('refresh_ad_success') });
  });
  if (!isLastUpdateInPast(listing)) return null;

  return (
    <TarvikShadow size="sm" containerStyle={styles.place}>
      <BaseTarvikPressable
        containerStyle={styles.circle}
        accessibilityLabel={strings('refresh_ad')}
        hitSlop={8}
        disabled={isPending}
        onPress={submit}
      >
        <View style={styles.icon}>
          {isPending ? <Spinner size={16} /> : <RefreshCw size={16} color={colors.PRIMARY} />}
        </View>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  // Places the button on the edge between the texts and the picture.
  place: { position: 'absolute', top: 8, end: '35%', marginEnd: -13, borderRadius: 180 },
  circle: { borderRadius: 180, backgroundColor: colors.WHITE },
  icon: { width: 25, height: 25, alignItems: 'center', justifyContent: 'center' },
});
