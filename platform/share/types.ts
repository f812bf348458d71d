export interface ShareOptions {
  title?: string;
  message?: string;
  /** URL of a web page or of a captured image. */
  url?: string;
  /** MIME type of the image. Default: "image/png". */
  type?: string;
  /** Shares the text directly with the given app, without the share sheet. */
  social?: 'whatsapp';
}
