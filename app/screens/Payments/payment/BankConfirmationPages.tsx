import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, WebPage } from '@/app/components';
import { currentEntry, navigationRef } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { onBackButton } from '@/platform/back';
import { Spinner } from '@/ui-kit';
import { getPaymentOutcome } from '../gateway/getPaymentOutcome';
import {
  type BankConfirmation,
  setVisibleBankPage,
  usePaymentsToConfirmOnBankPage,
} from './bankConfirmations';

const hideBankPage = () => setVisibleBankPage();

// URLs of bank pages that were closed, or that failed after they had started to load. If such a page is
// loaded again, the bank may refuse a payment that the user has already confirmed. So a refusal on these
// pages doesn't mean that the payment has failed.
const lostPages = new Set<string>();

function BankPage({ url, isShown, end }: BankConfirmation) {
  // Prevents a second call of `end`. The final URL is reported twice: when the page starts loading and when
  // it has loaded.
  const isFinished = useRef(false);
  // Adds the page to `lostPages` on unmount, because the page may be loaded again: Android can destroy the
  // activity while JS keeps running, and the app mounts all pages again when the user returns.
  useEffect(() => () => void lostPages.add(url), [url]);
  useEffect(() => {
    if (!isShown) return undefined;
    const removeBackHandler = onBackButton(() => {
      hideBankPage();
      return true;
    });
    // Hides the bank's page when a link or a push message opens another screen. Otherwise, the bank's page
    // would cover the new screen.
    const routeKey = currentEntry()?.key;
    const removeStateListener = navigationRef.addListener('state', () => {
      if (currentEntry()?.key !== routeKey) hideBankPage();
    });
    return () => {
      removeBackHandler();
      removeStateListener();
    };
  }, [isShown]);

  function checkUrl(pageUrl: string) {
    const outcome = getPaymentOutcome(pageUrl);
    if (!outcome || isFinished.current) return;
    isFinished.current = true;
    end(outcome.isPaid || !lostPages.has(url) ? outcome : undefined);
  }

  return (
    <View style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}>
      <AppLayout headerText={strings('paying')} goBack={hideBankPage}>
        <WebPage
          uri={url}
          title={strings('paying')}
          isPrivate
          canOpenOtherApps={isShown}
          onUrlChange={checkUrl}
          onPageLost={() => lostPages.add(url)}
          loader={
            <View style={styles.loader}>
              <Spinner size="large" />
            </View>
          }
        />
      </AppLayout>
    </View>
  );
}

/**
 * Shows the web pages where users confirm payments with their bank, on top of the app. A hidden page stays
 * mounted, so that the user can return to it, and so that the app notices a confirmed payment on any screen.
 */
export function BankConfirmationPages({ children }: { children: ReactNode }) {
  const confirmations = usePaymentsToConfirmOnBankPage();
  return (
    <>
      <View style={styles.app} aria-hidden={confirmations.some(({ isShown }) => isShown)}>
        {children}
      </View>
      {confirmations.map((confirmation) => (
        <BankPage key={confirmation.url} {...confirmation} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  hidden: { display: 'none' },
  loader: { flex: 1, justifyContent: 'center' },
});
