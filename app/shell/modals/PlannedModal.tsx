import { strings } from '@/app/texts';
import { colors, spacing, TarvikText } from '@/ui-kit';

export function PlannedModal() {
  return (
    <TarvikText color={colors.GRAY_05} textAlign="center" customStyle={spacing.p6}>
      {strings('not_available_yet')}
    </TarvikText>
  );
}
