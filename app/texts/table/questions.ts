export const questions = {
  question_already_have_account: { ar: 'Question already have account', en: 'Question already have account' },
  question_choose_other_location: { ar: 'مكان آخر؟', en: 'Other location?' },
  question_contact_us: { ar: 'Question contact us', en: 'Question contact us' },
  question_copy_to_suqro: { ar: 'Question copy to suqro', en: 'Question copy to suqro' },
  question_dont_get_code: { ar: 'Question dont get code', en: 'Question dont get code' },
  question_dont_have_account: { ar: 'Question dont have account', en: 'Question dont have account' },
  question_find_customer: { ar: 'Question find customer', en: 'Question find customer' },
  question_forgot_password: { ar: 'Forgot your password?', en: 'Forgot your password?' },
  question_located_on_site: { ar: 'Question located on site', en: 'Question located on site' },
  question_notify_block: {
    ar: 'You will not receive any message from this user. Block this user?',
    en: 'You will not receive any message from this user. Block this user?',
  },
  question_notify_follow: { ar: 'Question notify follow', en: 'Question notify follow' },
  question_quit_tarvik: { ar: 'Question quit tarvik', en: 'Question quit tarvik' },
  question_sure_to_clear_locations_history: {
    ar: 'Question sure to clear locations history',
    en: 'Question sure to clear locations history',
  },
  question_sure_to_close_ad: { ar: 'Question sure to close ad', en: 'Question sure to close ad' },
  question_sure_to_report_ad: {
    ar: 'Are you sure to report this ad?',
    en: 'Are you sure to report this ad?',
  },
  question_sure_to_reset_search: { ar: 'Question sure to reset search', en: 'Question sure to reset search' },
  question_want_to_follow_similar_ads: {
    ar: 'Question want to follow similar ads',
    en: 'Question want to follow similar ads',
  },
  question_want_to_subscribe: { ar: 'Question want to subscribe', en: 'Question want to subscribe' },
  question_want_to_unsubscribe: { ar: 'Question want to unsubscribe', en: 'Question want to unsubscribe' },
};
