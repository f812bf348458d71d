import { Adjust, AdjustConfig, AdjustDeeplink, AdjustEvent } from 'react-native-adjust';
import type { Attribution } from './types';

let isStarted = false;

export const attribution: Attribution = {
  start({ appToken, production, onDeferredLink }) {
    const config = new AdjustConfig(
      appToken,
      production ? AdjustConfig.EnvironmentProduction : AdjustConfig.EnvironmentSandbox,
    );
    if (onDeferredLink) config.setDeferredDeeplinkCallback(({ deeplink }) => onDeferredLink(deeplink));
    Adjust.initSdk(config);
    isStarted = true;
  },
  track({ token, revenue, transactionId, callbackParameters = [], partnerParameters = [] }) {
    if (!isStarted) return;
    const event = new AdjustEvent(token);
    if (revenue) event.setRevenue(revenue.amount, revenue.currency);
    if (transactionId) event.setTransactionId(transactionId);
    for (const [name, value] of callbackParameters) event.addCallbackParameter(name, value);
    for (const [name, value] of partnerParameters) event.addPartnerParameter(name, value);
    Adjust.trackEvent(event);
  },
  openedUrl(url) {
    if (isStarted) Adjust.processDeeplink(new AdjustDeeplink(url));
  },
  setPushToken(token) {
    if (isStarted) Adjust.setPushToken(token);
  },
};
