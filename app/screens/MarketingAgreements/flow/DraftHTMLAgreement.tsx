import { StyleSheet, View } from 'react-native';
import { WebPage } from '@/app/components';
import { NotLoaded, toRequestState } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { colors, Loader, shadows, TarvikCheckbox } from '@/ui-kit';
import type { useAgreementText } from './useAgreementText';

/** The whole agreement, to be read before it is accepted. */
export function DraftHTMLAgreement({ draft }: { draft: ReturnType<typeof useAgreementText> }) {
  const { html, request, termsAccepted, setTermsAccepted } = draft;
  if (request.isFetching) return <Loader overlay />;
  return (
    <>
      <View style={styles.page}>
        {html ? (
          <WebPage html={html} isStill title={strings('agent_verification_contract_review')} />
        ) : (
          <NotLoaded request={toRequestState(request, 'agreement_not_loaded')} />
        )}
      </View>
      <View style={styles.terms}>
        <TarvikCheckbox value={termsAccepted} onValueChange={setTermsAccepted}>
          {strings('agent_verification_i_have_react_and_accept')}
        </TarvikCheckbox>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  terms: { ...shadows.sm, padding: 12, backgroundColor: colors.WHITE },
});
