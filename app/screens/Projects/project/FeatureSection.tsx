import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, colors, TarvikText } from '@/ui-kit';
import type { ProjectMeta } from '../operations';
import { ScreenSection } from '../parts/ScreenSection';
import { ProjectMetasGrid } from './ProjectMetasGrid';

const COLLAPSED_COUNT = 6;
const MAX_COUNT = 100;

export function FeatureSection({ features }: { features: ProjectMeta[] }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const Arrow = isRightToLeft() ? ChevronLeft : ChevronRight;
  return (
    <ScreenSection title={strings('project_features')}>
      <ProjectMetasGrid data={features.slice(0, isExpanded ? MAX_COUNT : COLLAPSED_COUNT)} />
      {!isExpanded && features.length > COLLAPSED_COUNT && (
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
    </ScreenSection>
  );
}

const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
});
