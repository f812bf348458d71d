import Handshake from 'lucide-react-native/icons/handshake';
import { StyleSheet, View } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { AppLayout, SubmitButton } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { asList, parseJsonOrNull } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { createObjectParser } from '@/app/core/parsers';
import { numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { border, colors, FormBody, rounded, spacing, TarvikText, TwoToneTable } from '@/ui-kit';

interface AddingInfo {
  title: string;
  info: string;
  features_title: string;
  features: string[];
  terms_title: string;
  terms: string[];
  categories_info: string;
}

const parseAddingInfo = createObjectParser<Partial<AddingInfo>>({});

const Points = ({ title, points }: { title?: string; points?: string[] }) => (
  <View style={styles.points}>
    <TarvikText fontWeight="semiBold">{title}</TarvikText>
    {asList(points).map((point) => (
      <TarvikText key={point} type="body-2">
        {point}
      </TarvikText>
    ))}
  </View>
);

/** Explains private listings, and shows the minimum price of each category. */
export function PrivateListingTermsScreen() {
  const { navigate } = useAppNavigation();
  const { privateListingsConfig } = useConfigurations();
  const texts = parseAddingInfo(parseJsonOrNull(privateListingsConfig?.adding_info)) ?? {};
  return (
    <AppLayout headerText={strings('private_listings')}>
      <FormBody
        contentContainerStyle={styles.content}
        footer={
          <SubmitButton title={strings('next')} onPress={() => navigate('AddPrivateListingFormScreen')} />
        }
      >
        <View style={styles.drawing}>
          <Handshake width={50} height={50} color={colors.PRIMARY} strokeWidth={1.25} />
        </View>
        <TarvikText type="subtitle-1" textAlign="center">
          {texts.title}
        </TarvikText>
        <TarvikText>{texts.info}</TarvikText>
        <Points title={texts.features_title} points={texts.features} />
        <Points title={texts.terms_title} points={texts.terms} />
        <TarvikText>{texts.categories_info}</TarvikText>
        <TwoToneTable firstRowIsWhite containerStyle={styles.table}>
          {asList(privateListingsConfig?.categories).map(({ id, starting_price, ...names }) => (
            <View key={id} accessible style={styles.row}>
              <TarvikText containerStyle={styles.name}>{names[`name_${appConfig.lang}`]}</TarvikText>
              <TarvikText fontWeight="medium">
                {`${numberWithCommas(starting_price)} ${strings('sar')}`}
              </TarvikText>
            </View>
          ))}
        </TwoToneTable>
      </FormBody>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  content: { ...spacing.p4, gap: 16 },
  drawing: { alignItems: 'center' },
  points: { gap: 4 },
  table: { width: '80%', alignSelf: 'center', overflow: 'hidden', ...border.md, ...rounded.sm },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  name: { flex: 1 },
});
