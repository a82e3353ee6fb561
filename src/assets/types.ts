/** A required image file: an asset id on devices, a URI in the browser. */
export type Picture = number | { uri: string };
