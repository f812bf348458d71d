export interface ResizeOptions {
  path: string;
  width: number;
  height: number;
  /** 0 to 1. */
  quality?: number;
  /**
   * "cover" (the default) fills the box, so that the longer side may pass it; "contain" stays
   * inside. The proportions are kept, and no picture grows.
   */
  fit?: 'cover' | 'contain';
  /** Whether the new file tells when and where the picture was taken, if the original did. */
  keepMetadata?: boolean;
}
