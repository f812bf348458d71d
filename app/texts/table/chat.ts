export const chat = {
  chat_initial_message: { ar: 'بخصوص إعلانك رقم {{id}}', en: 'In regard of ad number {{id}}' },
  chat_warning_caption: { ar: 'Chat warning caption', en: 'Chat warning caption' },
  delete_message: { ar: 'Delete message', en: 'Delete message' },
  delete_message_confirm: { ar: 'تأكيد الحذف؟', en: 'Delete chat with {{name}}' },
  duration: { ar: 'Duration', en: 'Duration' },
  last_read: { ar: 'last read', en: 'last read' },
  messages: { ar: 'Messages', en: 'Messages' },
  no_previous_chat: { ar: 'No previous chat', en: 'No previous chat' },
  pause: { ar: 'Pause', en: 'Pause' },
  show_details: { ar: 'Show Details', en: 'Show Details' },
  warning: { ar: 'Warning', en: 'Warning' },
};
