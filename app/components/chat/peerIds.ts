/**
 * User id of customer support. Its conversation opens in the support messenger or in WhatsApp, not in the
 * chat screen.
 */
export const SUPPORT_PEER_ID = 165;
/** User ids that send automatic messages. Nobody reads replies to them. */
export const SYSTEM_PEER_IDS = [0, 9];
