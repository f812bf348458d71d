import { StyleSheet, View } from 'react-native';
import { asTranslationKey, strings } from '@/app/texts';
import { colors, rounded, TarvikText } from '@/ui-kit';

interface ProjectBadgesProps {
  project: { project_status?: string | null; project_type?: string | null };
  /** Background color of the status badge. */
  color: string;
}

/**
 * Shows two badges: the project's status, such as "available" or "soon", and whether its units are built.
 */
export function ProjectBadges({ project, color }: ProjectBadgesProps) {
  const { project_status, project_type } = project;
  const badge = (key: string, backgroundColor: string) => (
    <View style={[styles.badge, { backgroundColor }]}>
      <TarvikText type="body-3" fontWeight="medium" color={colors.WHITE}>
        {strings(asTranslationKey(key))}
      </TarvikText>
    </View>
  );
  return (
    <View style={styles.badges} pointerEvents="none">
      {project_status ? badge(`status_${project_status}`, color) : null}
      {project_type ? badge(`type_${project_type}`, colors.GRAY_06) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badges: { flexDirection: 'row', gap: 6 },
  badge: { paddingHorizontal: 10, paddingVertical: 3, ...rounded.xs },
});
