export interface UploadNotification {
  onProgressTitle: string;
  onProgressMessage: string;
  onErrorTitle: string;
  onErrorMessage: string;
  onCancelledTitle: string;
  onCancelledMessage: string;
}

export interface UploadOptions {
  /** Called before each attempt: an upload URL accepts only one file, and expires after some minutes. */
  getUrl: () => Promise<string>;
  /** Path of the file, which is sent as the body of a PUT request. */
  path: string;
  /** MIME type of the file. The file storage rejects uploads without it. */
  contentType: string;
  notification?: UploadNotification;
}

/**
 * "completed" means a response with a status from 200 to 299. Any other status is an "error". No event
 * follows "completed", "error", or "cancelled".
 */
export type UploadEvent =
  | { type: 'progress'; percent: number }
  | { type: 'completed'; status: number }
  | { type: 'error'; error: Error }
  | { type: 'cancelled' };

export interface Uploads {
  /** Whether uploads show notifications. False in browsers, and if the user has turned off notifications. */
  notifies(): boolean;
  /**
   * Starts an upload and returns its id. Calls `listener` only after `start` has returned, so that the
   * listener can use the id. Leaving the screen doesn't stop the upload.
   */
  start(options: UploadOptions, listener: (event: UploadEvent) => void): string;
  /** Cancels an upload, unless it has already ended. */
  cancel(id: string): void;
}
