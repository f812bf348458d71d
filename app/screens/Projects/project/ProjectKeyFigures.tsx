import Building2 from 'lucide-react-native/icons/building-2';
import Scaling from 'lucide-react-native/icons/scaling';
import Tag from 'lucide-react-native/icons/tag';
import { StyleSheet, View } from 'react-native';
import { getPriceFromObject, numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, type IconComponent, TarvikText } from '@/ui-kit';
import type { RealEstateProjectDetails } from '../operations';
import { IconBox } from '../parts/IconBox';
import { ScreenSection } from '../parts/ScreenSection';

interface ProjectInfoProps {
  icon: IconComponent;
  title: string;
  value: string;
}

function ProjectInfo({ icon, title, value }: ProjectInfoProps) {
  if (!value) return null;
  return (
    <View style={styles.row}>
      <IconBox icon={icon} />
      <View style={styles.texts}>
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {title}
        </TarvikText>
        <TarvikText type="body-2" fontWeight="medium">
          {value}
        </TarvikText>
      </View>
    </View>
  );
}

const counts = ['number_of_apartments', 'number_of_floors', 'number_of_lands', 'number_of_villas'] as const;

function formatAreaRange({ area_min: from, area_max: to }: RealEstateProjectDetails) {
  if (from && to) {
    return strings('area_from_to', { from: numberWithCommas(from), to: numberWithCommas(to) });
  }
  const limit = from || to;
  return limit
    ? `${strings(from ? 'size_min' : 'size_max')} ${numberWithCommas(limit)} ${strings('m2')}`
    : '';
}

const formatPriceRange = ({ price_from: from, price_to: to }: RealEstateProjectDetails) =>
  from && to
    ? strings('price_from_to', { from: numberWithCommas(from), to: numberWithCommas(to) })
    : getPriceFromObject({ gte: from, lte: to });

export function ProjectKeyFigures({ project }: { project: RealEstateProjectDetails }) {
  const units = counts.reduce((sum, kind) => sum + (project[kind] ?? 0), 0);
  const [area, price] = [formatAreaRange(project), formatPriceRange(project)];
  if (!units && !area && !price) return null;
  return (
    <ScreenSection title={strings('details_of_available_units')}>
      <ProjectInfo
        icon={Building2}
        title={strings('number_of_units')}
        value={units ? `${units} ${strings('unit')}` : ''}
      />
      <ProjectInfo icon={Scaling} title={strings('building_calculator_areas')} value={area} />
      <ProjectInfo icon={Tag} title={strings('home_plans_screen_price')} value={price} />
    </ScreenSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
});
