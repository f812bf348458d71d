/** No picture, a damaged one, or one of a kind that this device cannot draw. */
export class UnreadablePicture extends Error {}
