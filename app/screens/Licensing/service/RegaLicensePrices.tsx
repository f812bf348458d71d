import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { NotLoaded, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { AddingListingLayout } from '@/app/screens/Adding';
import { strings } from '@/app/texts';
import { colors, rounded, spacing, TarvikText, TwoToneTable } from '@/ui-kit';
import { getLIcensingByTarvikConfig } from './operations';

function PriceRow({ cells }: { cells: readonly string[] }) {
  return (
    <View style={styles.row}>
      {cells.map((cell) => (
        <TarvikText key={cell} type="body-2" containerStyle={styles.cell}>
          {` ${cell}`}
        </TarvikText>
      ))}
    </View>
  );
}

/** What it costs to have the license of an ad issued through the app. */
export function RegaLicensePrices() {
  const { navigate } = useAppNavigation();
  const query = useQuery({
    queryKey: ['getLIcensingByTarvikConfig'],
    queryFn: getLIcensingByTarvikConfig,
  });
  const page = query.data?.[`licensing_by_tarvik_${appConfig.lang}`];
  const subscription = page?.subscription_button;

  return (
    <AddingListingLayout
      headerText={page?.title || strings('add_listing')}
      progress={{ currentPage: 1, totalPages: 2 }}
      onNext={() => navigate('RegaDeedsIDScreen')}
      nextText={page?.continue_button_text || strings('next')}
      isScreenLoading={query.isLoading}
    >
      {!page && <NotLoaded request={toRequestState(query, 'prices_not_loaded')} />}
      {page && (
        <View style={styles.card}>
          {page.image && (
            <TarvikImage source={{ uri: page.image }} resizeMode="contain" style={styles.image} />
          )}
          {page.subtitle && <TarvikText textAlign="center">{page.subtitle}</TarvikText>}
          {page.sections?.map(({ title, bullets }) => (
            <View key={title} style={styles.section}>
              <TarvikText type="subtitle-3">{title}</TarvikText>
              {bullets?.map((bullet) => (
                <TarvikText key={bullet} type="body-2">
                  <TarvikText type="body-2" fontWeight="bold">
                    •
                  </TarvikText>
                  {` ${bullet}`}
                </TarvikText>
              ))}
            </View>
          ))}
          <TwoToneTable firstRowIsWhite>
            {[page.table?.headers ?? [], ...(page.table?.rows ?? [])].map((cells) => (
              <PriceRow key={cells.join()} cells={cells} />
            ))}
          </TwoToneTable>
          {page.notes?.map((note) => (
            <TarvikText key={note} type="body-3" color={colors.GRAY_05}>{`* ${note}`}</TarvikText>
          ))}
        </View>
      )}
      {subscription?.show_button && (
        <View style={styles.subscription}>
          <TarvikText type="body-2">{`${subscription.note ?? ''} `}</TarvikText>
          <TarvikText
            type="body-2"
            pressableColor={colors.BLUE}
            onPress={() => navigate('MarketerPackagesScreen')}
          >
            {subscription.text}
          </TarvikText>
        </View>
      )}
    </AddingListingLayout>
  );
}

const styles = StyleSheet.create({
  card: { ...rounded.lg, ...spacing.p4, gap: 12, backgroundColor: colors.WHITE },
  image: { width: 150, height: 150, alignSelf: 'center' },
  section: { gap: 4 },
  row: { flex: 1, flexDirection: 'row' },
  cell: { flex: 1 },
  subscription: { ...spacing.mt4, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
