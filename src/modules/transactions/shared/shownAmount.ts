/** The amount in a text of the service, with either separator: "13,000", "Rp 13.000,50". */
export function shownAmount(text = '') {
  const [, whole = '', decimals = '0'] = /^(.*?\d)(?:[.,](\d{1,2}))?\D*$/.exec(text) ?? [];
  return Number(`${whole.replace(/\D/g, '')}.${decimals}`);
}
