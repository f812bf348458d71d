export { AdMessages } from './AdMessages';
export { ChatItem } from './ChatItem';
export { SUPPORT_PEER_ID, SYSTEM_PEER_IDS } from './peerIds';
export { pickRandomSupportUserId, SupportChatButton } from './SupportChatButton';
