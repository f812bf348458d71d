import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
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

/** Shows what it costs to get an ad license through the app. */
export function RegaLicensePrices() {
  const { navigate } = useAppNavigation();
  const query = useQuery({
    queryKey: ['getLIcensingByTarvikConfig'],
    queryFn: getLIcensingByTarvikConfig,
  });
  const content = query.data?.[`licensing_by_tarvik_${appConfig.lang}`];
  const subscription = content?.subscription_button;

  return (
    <AddingListingLayout
      headerText={content?.title || strings('add_listing')}
      progress={{ currentPage: 1, totalPages: 2 }}
      onNext={() => navigate('RegaDeedsIDScreen')}
      nextText={content?.continue_button_text || strings('next')}
      isScreenLoading={query.isLoading}
    >
      {!content && <LoadingOrError request={toRequestState(query, 'prices_not_loaded')} />}
      {content && (
        <View style={styles.card}>
          {content.image && (
            <TarvikImage source={{ uri: content.image }} resizeMode="contain" style={styles.image} />
          )}
          {content.subtitle && <TarvikText textAlign="center">{content.subtitle}</TarvikText>}
          {content.sections?.map(({ title, bullets }) => (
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
            {[content.table?.headers ?? [], ...(content.table?.rows ?? [])].map((cells) => (
              <PriceRow key={cells.join()} cells={cells} />
            ))}
          </TwoToneTable>
          {content.notes?.map((note) => (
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
