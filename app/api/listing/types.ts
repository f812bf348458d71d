type Maybe<Value> = Value | null;

export interface TransactionType {
  type_id: number;
  name: Maybe<string>;
  value: Maybe<number>;
  transaction_category: Maybe<string>;
  description: Maybe<string>;
}

export interface NextAction {
  msg_ar: Maybe<string>;
  msg_en: Maybe<string>;
  action: Maybe<string>;
}

export interface DeedInfo {
  create_time: Maybe<number>;
  last_update: Maybe<number>;
  deed_code: Maybe<string>;
  deed_img: Maybe<string>;
  owner_id: Maybe<string>;
  owner_id_img: Maybe<string>;
  id_type: Maybe<number>;
  status: Maybe<number>;
  deed_info: Maybe<string>;
}

export interface DayStats {
  day: Maybe<string>;
  impressions: Maybe<number>;
  views: Maybe<number>;
  leads: Maybe<number>;
}

/** The owner's view of a listing. */
export interface ListingFullDetails {
  listing_id: number;
  paid: Maybe<number>;
  alert: Maybe<string>;
  nextAction: Maybe<NextAction & { enabled: Maybe<boolean> }>;
  advertiser_type: Maybe<string>;
  unique_listing: Maybe<number>;
  verifyingStatus: Maybe<{ ownership: Maybe<number>; property: Maybe<number> }>;
  boostingProgress: Maybe<{ current: Maybe<number>; target: Maybe<number> }>;
  getDeedInfo: Maybe<DeedInfo>;
  stats: Maybe<DayStats[]>;
  listing_space_fees: Maybe<{
    popup: Maybe<{
      title_ar: Maybe<string>;
      title_en: Maybe<string>;
      text_ar: Maybe<string>;
      text_en: Maybe<string>;
      close_action: Maybe<NextAction>;
      accept_action: Maybe<NextAction>;
    }>;
  }>;
  transaction_type: Maybe<TransactionType>;
}

type Counter =
  | 'impressions'
  | 'views'
  | 'leads'
  | 'screens'
  | 'calls'
  | 'answers'
  | 'msgs'
  | 'shared'
  | 'favorited'
  | 'whatsapp'
  | 'location_clicks'
  | 'play_video';

export interface ListingFullStats {
  counters: Maybe<Record<Counter, Maybe<number>>>;
  last_week_stats: Maybe<DayStats[]>;
}

export interface AttachmentInput {
  listing_id: number;
  attachment_name: 'image' | 'text';
  /** The stored file name of an image, or the text. */
  content: string;
}

export interface Attachment {
  attachment_id: string;
  attachment_name: AttachmentInput['attachment_name'];
  content: Maybe<string>;
  related_attachment?: Maybe<string>;
  url?: Maybe<string>;
}

export interface BoostingOption {
  text: Maybe<string>;
  sub: Maybe<string>;
  price: Maybe<number>;
  option: Maybe<number>;
  type_id: Maybe<number>;
}
