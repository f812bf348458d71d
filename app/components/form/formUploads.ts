type Upload = Promise<string | undefined>;

/** Keeps track of a form's file uploads, and of the local paths of uploaded files. */
export class FormUploads {
  private readonly pending = new Map<string, Upload>();
  private readonly paths = new Map<string, string>();

  /** False after the user has left the form. */
  isFormOpen = true;

  constructor(private readonly setFieldValue: (field: string, file: string) => void) {}

  isBusy = () => this.pending.size > 0;
  getPendingUpload = (field: string) => this.pending.get(field);
  getLocalPath = (field: string) => this.paths.get(field);

  add(field: string, upload: Upload, path?: string) {
    const pendingUpload = upload.catch(() => undefined);
    this.pending.set(field, pendingUpload);
    pendingUpload.then((file) => {
      // Ignore this upload if the user has chosen another file for the field meanwhile.
      if (this.pending.get(field) !== pendingUpload) return;
      this.pending.delete(field);
      if (!file) return;
      if (path) this.paths.set(field, path);
      this.setFieldValue(field, file);
    });
  }

  /**
   * Waits for all pending uploads. Returns false if one of them failed. The user has already seen an error
   * message in that case.
   */
  async waitForAll() {
    while (this.isBusy()) {
      const files = await Promise.all(this.pending.values());
      if (files.includes(undefined)) return false;
    }
    return true;
  }
}
