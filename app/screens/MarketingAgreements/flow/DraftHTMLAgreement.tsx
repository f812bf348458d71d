import { StyleSheet, View } from 'react-native';
import { WebPage } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { colors, Loader, shadows, TarvikCheckbox } from '@/ui-kit';
import type { useAgreementTextAndAcceptance } from './useAgreementTextAndAcceptance';

/** Shows the full text of the agreement, with a checkbox to accept the text. */
export function DraftHTMLAgreement({ draft }: { draft: ReturnType<typeof useAgreementTextAndAcceptance> }) {
  const { html, request, termsAccepted, setTermsAccepted } = draft;
  if (request.isFetching) return <Loader overlay />;
  return (
    <>
      <View style={styles.page}>
        {html ? (
          <WebPage html={html} disableScripts title={strings('agent_verification_contract_review')} />
        ) : (
          <LoadingOrError request={toRequestState(request, 'agreement_not_loaded')} />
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
