import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, WebPage } from '@/app/components';
import { currentEntry, navigationRef } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { onHardwareBack } from '@/platform/back';
import { Spinner } from '@/ui-kit';
import { readOutcome } from '../gateway/finalAddress';
import { type BankQuestion, showBankPage, useBankQuestions } from './bank';

const hide = () => showBankPage();

// By their addresses. A bank refuses to be asked again, also when its customer had confirmed before the
// page was lost.
const lostPages = new Set<string>();

function BankPage({ url, isShown, end }: BankQuestion) {
  // The last address is told when its page begins and again when it ends.
  const isOver = useRef(false);
  // Android may close the window while the code lives on, and the page begins anew in the next one.
  useEffect(() => () => void lostPages.add(url), [url]);
  useEffect(() => {
    if (!isShown) return undefined;
    const endBack = onHardwareBack(() => {
      hide();
      return true;
    });
    // Whatever a link or a message opens meanwhile would lie unseen beneath it.
    const page = currentEntry()?.key;
    const endOpening = navigationRef.addListener('state', () => {
      if (currentEntry()?.key !== page) hide();
    });
    return () => {
      endBack();
      endOpening();
    };
  }, [isShown]);

  function follow(address: string) {
    const outcome = readOutcome(address);
    if (!outcome || isOver.current) return;
    isOver.current = true;
    end(outcome.isPaid || !lostPages.has(url) ? outcome : undefined);
  }

  return (
    <View style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}>
      <AppLayout headerText={strings('paying')} goBack={hide}>
        <WebPage
          uri={url}
          title={strings('paying')}
          isPrivate
          onAddress={follow}
          onLost={() => lostPages.add(url)}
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
 * The banks' pages lie over the app's own and outlive them: who goes back from one finds it as it
 * was left, and what was confirmed there is heard wherever the user is by then.
 */
export function BankPages({ children }: { children: ReactNode }) {
  const questions = useBankQuestions();
  return (
    <>
      <View style={styles.app} aria-hidden={questions.some(({ isShown }) => isShown)}>
        {children}
      </View>
      {questions.map((question) => (
        <BankPage key={question.url} {...question} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  hidden: { display: 'none' },
  loader: { flex: 1, justifyContent: 'center' },
});
