import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import { StyleSheet, View } from 'react-native';
import { reOpen } from '@/app/api/listing';
import type { ElasticListing } from '@/app/domain';
import { restartSearch } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, TarvikShadow, TarvikText, toast } from '@/ui-kit';
import { useSubmit } from '../useSubmit';

interface RestoreListingButtonProps {
  listing: ElasticListing;
  setJustRefreshed: (isRefreshed: boolean) => void;
}

export function RestoreListingButton({ listing, setJustRefreshed }: RestoreListingButtonProps) {
  const { submit, isPending } = useSubmit(['reOpen', listing.id], async () => {
    await reOpen(listing.id);
    restartSearch();
    toast({ body: strings('reopen_ad_success') });
    setJustRefreshed(true);
  });

  return (
    <TarvikShadow size="sm" containerStyle={styles.place}>
      <BaseTarvikPressable containerStyle={styles.pill} disabled={isPending} onPress={submit}>
        <View style={styles.row}>
          <RotateCcw size={17} color={colors.PRIMARY_05} />
          <TarvikText fontWeight="regular" color={colors.PRIMARY_05} customStyle={styles.text}>
            {strings('reopen_ad')}
          </TarvikText>
        </View>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 20, end: 10, borderRadius: 12 },
  pill: { borderRadius: 12, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 2 },
  text: { fontSize: 11 },
});
