type Upload = Promise<string | undefined>;

/** The files of a form: those on their way, and where the sent ones lie on the device. */
export class Uploads {
  private readonly running = new Map<string, Upload>();
  private readonly paths = new Map<string, string>();

  /** Until the form is left. */
  isWanted = true;

  constructor(private readonly store: (field: string, file: string) => void) {}

  isBusy = () => this.running.size > 0;
  runningOf = (field: string) => this.running.get(field);
  pathOf = (field: string) => this.paths.get(field);

  add(field: string, upload: Upload, path?: string) {
    const sending = upload.catch(() => undefined);
    this.running.set(field, sending);
    sending.then((file) => {
      // Another file was chosen meanwhile: the field gets that one.
      if (this.running.get(field) !== sending) return;
      this.running.delete(field);
      if (!file) return;
      if (path) this.paths.set(field, path);
      this.store(field, file);
    });
  }

  /** Waits for all uploads on their way. False when one failed, of which the user has been told. */
  async finish() {
    while (this.isBusy()) {
      const files = await Promise.all(this.running.values());
      if (files.includes(undefined)) return false;
    }
    return true;
  }
}
