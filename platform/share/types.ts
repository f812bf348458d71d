export interface ShareOptions {
  title?: string;
  message?: string;
  /** URL of a web page or an image. An image must be a data URL or a local file. */
  url?: string;
  /** MIME type of the image. */
  type?: string;
  /** Shares the text directly with the given app, without the share sheet. */
  social?: 'whatsapp';
}
