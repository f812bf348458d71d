import { useQuery } from '@tanstack/react-query';
import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import FileSignature from 'lucide-react-native/icons/file-pen-line';
import HardHat from 'lucide-react-native/icons/hard-hat';
import Landmark from 'lucide-react-native/icons/landmark';
import Ruler from 'lucide-react-native/icons/ruler';
import { StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import { runQuery } from '@/app/api/graphql';
import { useConfigurations } from '@/app/api/info';
import { ServiceCard } from '@/app/components';
import { ListingTitle } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, type IconComponent, Loader, TarvikIconContainer } from '@/ui-kit';
import { GET_SURVEY_SERVICE_CITIES } from './documents';

const BankIcon: IconComponent = (icon) => <Landmark {...icon} strokeWidth={1.75} />;

async function getSurveyingServiceCities() {
  const cities = await runQuery(
    'open',
    GET_SURVEY_SERVICE_CITIES,
    ({ Info }) => Info.surveying_services?.cities,
  );
  return asList(cities);
}

const cards = {
  aljazira: { route: 'AljaziraCalculatorScreen', icon: BankIcon },
  ejar: { route: 'LeaseContract', icon: FileSignature },
  building_calculator_title: { route: 'ConstructionAndDesignScreen', icon: HardHat },
  appraisal: { route: 'AppraisalScreen', icon: ClipboardCheck },
  surveying_services: { route: 'SurveyServiceScreen', icon: Ruler },
} as const;

export function RealStateServices({ listing }: { listing: ShownListing }) {
  const { navigate } = useAppNavigation();
  const { isCategoryForSale } = useCategories();
  const { thirdPartyAppraisalConfig } = useConfigurations();
  const { data: cities, isLoading } = useQuery({
    queryKey: ['getSurveyingServiceCities'],
    queryFn: getSurveyingServiceCities,
  });
  if (isLoading) return <Loader />;

  const isForSale = isCategoryForSale(listing.category);
  const isOffered: Record<keyof typeof cards, boolean> = {
    aljazira: isForSale,
    ejar: true,
    building_calculator_title: true,
    appraisal: isForSale && Boolean(thirdPartyAppraisalConfig?.enabled),
    surveying_services: isForSale && Boolean(listing.city_id && cities?.includes(listing.city_id)),
  };
  const offered = (Object.keys(cards) as (keyof typeof cards)[]).filter((name) => isOffered[name]);

  return (
    <View>
      <ListingTitle>{strings('real_state_services')}</ListingTitle>
      <View style={styles.cards}>
        {offered.map((name) => {
          const { route, icon } = cards[name];
          return (
            <ServiceCard
              key={name}
              title={strings(name)}
              width={76}
              height={106}
              // English titles don't scale with the system font size: the longest word only just fits.
              titleProps={{ numberOfLines: 2, allowFontScaling: appConfig.lang === 'ar' }}
              icon={
                <TarvikIconContainer
                  icon={icon}
                  iconSize={25}
                  iconColor={name === 'aljazira' ? colors.WHITE : colors.PRIMARY}
                  width={45}
                  height={45}
                  shadow="none"
                  backgroundColor={name === 'aljazira' ? colors.BLUE_08 : colors.GRAY_01}
                />
              }
              onPress={() => navigate(route)}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, paddingStart: 16, paddingEnd: 8 },
});
