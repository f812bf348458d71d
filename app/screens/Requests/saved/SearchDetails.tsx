import Trash2 from 'lucide-react-native/icons/trash-2';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { deleteSearch, type SavedSearch } from '@/app/api/requests';
import { useSubmit } from '@/app/components';
import { parseJsonOrNull } from '@/app/core/helpers';
import { createObjectParser } from '@/app/core/parsers';
import { queryClient } from '@/app/core/queryClient';
import { getPriceFromObject, type WhereInput } from '@/app/domain';
import { strings } from '@/app/texts';
import { border, ClickableIcon, colors, showDialog, TarvikText, toast } from '@/ui-kit';
import { MatchedListingCounters } from './MatchedListingCounters';
import { WhereDetail } from './WhereDetail';

const parseWhere = createObjectParser<WhereInput>({});

function useConfirmDeletion(create_time: number) {
  const { submit } = useSubmit(['deleteSearch', create_time], async () => {
    await deleteSearch(create_time);
    toast({ body: strings('unsubscribe_success') });
    await queryClient.invalidateQueries({ queryKey: ['fetchListSearches'] });
  });

  return () =>
    showDialog({
      title: strings('tarvik'),
      message: strings('client_delete_confirmation'),
      cancelable: true,
      buttons: { neutral: { text: strings('no') }, positive: { text: strings('yes'), onPress: submit } },
    });
}

/** Card for one of the user's own property requests. */
export function SearchDetails({ search }: { search: SavedSearch }) {
  const { description, category } = search;
  const where = useMemo(() => parseWhere(parseJsonOrNull(search.where)), [search.where]);
  const price = getPriceFromObject(where?.price);
  const confirmDeletion = useConfirmDeletion(search.create_time);

  return (
    <View style={styles.card}>
      <View style={styles.column}>
        {Boolean(description) && <TarvikText fontWeight="medium">{description}</TarvikText>}
        {Boolean(price) && (
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {price}
          </TarvikText>
        )}
        {where && <WhereDetail data={where} categoryId={category} />}
        {where && <MatchedListingCounters where={where} search={search} />}
      </View>
      <ClickableIcon
        icon={Trash2}
        size={29}
        color={colors.GRAY_05}
        accessibilityLabel={strings('delete')}
        onPress={confirmDeletion}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 8,
    marginHorizontal: 12,
    marginTop: 12,
    padding: 12,
    ...border.md,
    borderColor: colors.GRAY_02,
    borderRadius: 12,
    backgroundColor: colors.WHITE,
  },
  column: { flex: 1, gap: 8 },
});
