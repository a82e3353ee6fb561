/** A page of a social network as it opens; such links are kept with or without what begins an address. */
export const pageAddress = (link: string) =>
  /^[a-z]+:/i.test(link) ? link : `https://${link.replace(/^www\./i, '')}`;
