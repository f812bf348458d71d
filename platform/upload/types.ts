export interface UploadNotification {
  enabled: boolean;
  onProgressTitle: string;
  onProgressMessage: string;
  onCompleteTitle: string;
  onErrorTitle: string;
  onErrorMessage: string;
  onCancelledTitle: string;
  onCancelledMessage: string;
}

export interface UploadOptions {
  /** Asked anew for each try: the store may take one file there, and for some minutes only. */
  getUrl: () => Promise<string>;
  /** The file itself is the body of a PUT. */
  path: string;
  /** The store refuses a file that does not say what it is. */
  contentType: string;
  notification?: UploadNotification;
}

/**
 * "completed" means an answer from 200 to 299; every other answer is an error. Nothing comes
 * after "completed", "error" or "cancelled".
 */
export type UploadEvent =
  | { type: 'progress'; percent: number }
  | { type: 'completed'; status: number }
  | { type: 'error'; error: Error }
  | { type: 'cancelled' };

export interface Uploads {
  /** Whether a notification tells the user how an upload has ended: they may have switched them off. */
  notifies(): boolean;
  /**
   * Answers the upload's id at once; no event comes before that. The upload goes on when the
   * screen that started it closes.
   */
  start(options: UploadOptions, listener: (event: UploadEvent) => void): string;
  /** True also for an upload that has already ended. */
  cancel(id: string): Promise<boolean>;
}
