export interface SvgPictureProps {
  /** The full address of the drawing. Where none comes the place stays empty. */
  uri?: string | null;
  /** Of both sides. */
  size: number;
}
