import Calculator from 'lucide-react-native/icons/calculator';
import DraftingCompass from 'lucide-react-native/icons/drafting-compass';
import HardHat from 'lucide-react-native/icons/hard-hat';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Sofa from 'lucide-react-native/icons/sofa';
import SquareCheckBig from 'lucide-react-native/icons/square-check-big';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { ServiceOfferCard } from '../ServiceOfferCard';
import { type ConstructionService, constructionServices } from './services';

const icons = {
  construction: HardHat,
  engineering_drawing: DraftingCompass,
  construction_supervision: SquareCheckBig,
  consultation: MessagesSquare,
  interior_design: Sofa,
};

export function ConstructionAndDesignScreen() {
  const { navigate } = useAppNavigation();
  return (
    <AppLayout headerText={strings('construction_and_design')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={styles.offers}>
        <ServiceOfferCard
          title="building_cost"
          icon={Calculator}
          onPress={() => navigate('BuildingCostScreen')}
        />
        {(Object.keys(constructionServices) as ConstructionService[]).map((service) => (
          <ServiceOfferCard
            key={service}
            title={constructionServices[service].title}
            icon={icons[service]}
            onPress={() => navigate('BuildingConstructionScreen', { service })}
          />
        ))}
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  offers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', padding: 12 },
});
