import { StackActions, type StackActionType, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { convertPointsToSar } from '@/app/core/helpers';
import {
  type RouteParams,
  resetToMap,
  useAppNavigation,
  useAppRoute,
  useIsCurrentScreen,
} from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { WebView } from '@/platform/web';
import { Spinner, toast } from '@/ui-kit';
import { reportPurchase } from '../checkout/reportPurchase';
import { readOutcome } from './finalAddress';

/** The page on which the card's bank asks whether it is its customer who pays. */
export function PaymentWebViewScreen() {
  const params: Partial<RouteParams['PaymentWebViewScreen']> =
    useAppRoute<'PaymentWebViewScreen'>().params ?? {};
  const { url, value, merchant_reference, listing, couponCode, onPaid, onSuccess } = params;
  const { dispatch } = useNavigation();
  const { goBack } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  // The last address is told when its page begins and again when it ends.
  const isOver = useRef(false);

  useEffect(() => {
    if (!url) goBack();
  }, [url, goBack]);

  // The user may have been called away, to a page that has nothing to do with it.
  const leave = (action: StackActionType) => dispatch(({ key }) => ({ ...action, target: key }));

  function follow(address: string) {
    const outcome = readOutcome(address);
    if (!outcome || isOver.current) return;
    isOver.current = true;
    if (outcome.isPaid) {
      reportPurchase({
        value: convertPointsToSar(value),
        reference: merchant_reference,
        listing,
        couponCode,
      });
      onPaid?.();
      const onDismiss = onSuccess ?? resetToMap;
      return leave(StackActions.replace('PaymentSuccessScreen', { onDismiss }));
    }
    toast({ type: 'error', body: outcome.message || strings('payment_failed') });
    if (isCurrentScreen()) resetToMap();
    else leave(StackActions.pop());
  }

  return (
    <AppLayout headerText={strings('paying')}>
      {Boolean(url) && (
        <WebView
          uri={url}
          title={strings('paying')}
          onAddress={follow}
          loader={
            <View style={styles.loader}>
              <Spinner size="large" />
            </View>
          }
        />
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({ loader: { flex: 1, justifyContent: 'center' } });
