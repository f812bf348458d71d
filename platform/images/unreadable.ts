/** Thrown for files that are damaged, have an unsupported format, or are no images or videos at all. */
export class UnreadablePicture extends Error {}
