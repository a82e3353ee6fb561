/** A picture that came as text, as an address that shows it. */
export const pictureOf = ({ base64 }: { base64?: string }) =>
  base64 && (base64.startsWith('data:') ? base64 : `data:image/png;base64,${base64}`);
