import type { Msg } from '@/app/api/chat';
import { useConfigurations } from '@/app/api/info';
import { openUrl } from '@/app/core/helpers';
import { useAppDispatch } from '@/app/core/store';
import { openChat, openSupportMessenger } from '@/app/state';
import { strings } from '@/app/texts';
import { SUPPORT_PEER_ID, SYSTEM_PEER_IDS } from './peerIds';

/**
 * Returns a function that opens a conversation. The conversation with support opens in the support messenger
 * or in WhatsApp.
 */
export function useOpenConversation() {
  const dispatch = useAppDispatch();
  const { supportUsingIntercom, supportSettings } = useConfigurations();

  return ({ p_id, msg_id, name, img, read_time, warning }: Msg) => {
    if (p_id === SUPPORT_PEER_ID) {
      const whatsappLink = supportSettings?.customer_support?.whatsapp_link;
      if (supportUsingIntercom || !whatsappLink) openSupportMessenger();
      else openUrl(whatsappLink);
      return;
    }
    const defaultWarning = SYSTEM_PEER_IDS.includes(p_id) ? '' : strings('chat_warning_caption');
    dispatch(
      openChat({
        user: { user_id: p_id, name, img },
        msgId: msg_id,
        warning: warning ?? defaultWarning,
        readTime: read_time,
      }),
    );
  };
}
