import { StyleSheet, View } from 'react-native';
import { SubmitButton } from '@/app/components';
import { useAppDispatch } from '@/app/core/store';
import { openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { useAppWindowSize } from '@/platform/window';
import { spacing, TarvikText } from '@/ui-kit';

const points = [
  'office_verification_init_points_1',
  'office_verification_init_points_2',
  'office_verification_init_points_3',
] as const;

export function VerifyOfficeTermsModal() {
  const dispatch = useAppDispatch();
  const { height } = useAppWindowSize();
  return (
    <View style={{ height: 0.65 * height }}>
      <View style={[styles.terms, spacing.px5]}>
        <TarvikText type="subtitle-2">{strings('office_verification_init_title')}</TarvikText>
        {points.map((point) => (
          <TarvikText key={point}>- {strings(point)}</TarvikText>
        ))}
      </View>
      <SubmitButton
        title={strings('office_verification_init_continue')}
        onPress={() => dispatch(openGlobalModal({ type: 'verify-office-form' }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { flex: 1, gap: 12, paddingTop: 16 },
});
