/** What a picture file becomes: a number on devices, an address in the browser. */
export type Picture = number | { uri: string };
