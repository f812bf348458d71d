import Building2 from 'lucide-react-native/icons/building-2';
import Scaling from 'lucide-react-native/icons/scaling';
import Tag from 'lucide-react-native/icons/tag';
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, type IconDrawing, TarvikText } from '@/ui-kit';
import type { RealEstateProjectDetails } from '../operations';
import { IconBox } from '../parts/IconBox';
import { Section } from '../parts/Section';

interface ProjectInfoProps {
  icon: IconDrawing;
  title: string;
  value: string;
}

export const ProjectInfo = ({ icon, title, value }: ProjectInfoProps) => (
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

const counts = ['number_of_apartments', 'number_of_floors', 'number_of_lands', 'number_of_villas'] as const;

export function ProjectFigures({ project }: { project: RealEstateProjectDetails }) {
  const { area_min, area_max, price_from, price_to } = project;
  const units = counts.reduce((sum, kind) => sum + (project[kind] ?? 0), 0);
  return (
    <Section title={strings('details_of_available_units')}>
      <ProjectInfo
        icon={Building2}
        title={strings('number_of_units')}
        value={`${units} ${strings('unit')}`}
      />
      {Boolean(area_max) && (
        <ProjectInfo
          icon={Scaling}
          title={strings('building_calculator_areas')}
          value={strings('area_from_to', {
            from: numberWithCommas(area_min),
            to: numberWithCommas(area_max),
          })}
        />
      )}
      {Boolean(price_to) && (
        <ProjectInfo
          icon={Tag}
          title={strings('home_plans_screen_price')}
          value={strings('price_from_to', {
            from: numberWithCommas(price_from),
            to: numberWithCommas(price_to),
          })}
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
});
