/** Customer support, which answers elsewhere too. */
export const SUPPORT_PEER_ID = 165;
/** The app's own senders: nobody answers them. */
export const SYSTEM_PEER_IDS = [0, 9];
