export interface SvgPictureProps {
  /** The full address of the drawing. Where none comes the place stays empty. */
  uri?: string | null;
  /** The length of both sides. */
  size: number;
}
