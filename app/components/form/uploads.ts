type Upload = Promise<string | undefined>;

/** The files of a form: those on their way, and where the sent ones lie on the device. */
export class Uploads {
  private readonly running = new Map<string, Upload>();
  private readonly paths = new Map<string, string>();

  constructor(private readonly store: (field: string, file: string) => void) {}

  runningOf = (field: string) => this.running.get(field);
  pathOf = (field: string) => this.paths.get(field);

  add(field: string, upload: Upload, path?: string) {
    this.running.set(field, upload);
    const end = (file?: string) => {
      // One that was chosen in its place is still on its way.
      if (this.running.get(field) !== upload) return;
      this.running.delete(field);
      if (!file) return;
      if (path) this.paths.set(field, path);
      this.store(field, file);
    };
    upload.then(end, () => end());
  }

  /** The names of the stored files; nothing when one failed, of which the user has been told. */
  async finish() {
    const files: Record<string, string> = {};
    for (const [field, upload] of [...this.running]) {
      const file = await upload.catch(() => undefined);
      if (!file) return undefined;
      files[field] = file;
    }
    return files;
  }
}
