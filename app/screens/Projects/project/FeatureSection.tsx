import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, colors, TarvikText } from '@/ui-kit';
import type { ProjectMeta } from '../operations';
import { Section } from '../parts/Section';
import { ProjectMetasGrid } from './ProjectMetasGrid';

const FIRST = 6;
const MOST = 100;

export function FeatureSection({ features }: { features: ProjectMeta[] }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const Arrow = isRightToLeft() ? ChevronLeft : ChevronRight;
  return (
    <Section title={strings('project_features')}>
      <ProjectMetasGrid data={features.slice(0, isExpanded ? MOST : FIRST)} />
      {!isExpanded && features.length > FIRST && (
        <BaseTarvikPressable
          accessibilityRole="button"
          onPress={() => setIsExpanded(true)}
          hitSlop={10}
          style={styles.more}
        >
          <TarvikText type="body-2" fontWeight="medium" color={colors.PRIMARY_07}>
            {strings('show_more')}
          </TarvikText>
          <Arrow size={18} color={colors.PRIMARY_07} />
        </BaseTarvikPressable>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
});
