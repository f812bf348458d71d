export interface ShareOptions {
  title?: string;
  message?: string;
  /** A web address, or a picture as a data address or a file of the app's. */
  url?: string;
  /** The MIME type of a picture. */
  type?: string;
  /** Hands the content to this app without asking. */
  social?: 'whatsapp';
}
