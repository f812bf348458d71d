export interface SvgPictureProps {
  /** Full URL of the image. The space stays empty if the URL is missing or the image fails to load. */
  uri?: string | null;
  /** Width and height of the image. */
  size: number;
}
