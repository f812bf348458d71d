export interface ResizeOptions {
  path: string;
  width: number;
  height: number;
  /** JPEG quality from 0 to 1. */
  quality?: number;
  /**
   * With "cover", the default, the image covers `width` × `height`, and one side may be longer. With
   * "contain", the image fits inside. Images keep their proportions and are never enlarged.
   */
  fit?: 'cover' | 'contain';
  /** Whether to copy the original's EXIF data, such as the time and place of a photo. */
  keepMetadata?: boolean;
}
