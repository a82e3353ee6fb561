/**
 * Draws placeholder pictures as SVG strings: logos, portraits, face outlines and a letter
 * thumbnail. A hash of the name picks the colours, so a name looks the same on each call and
 * nothing has to be stored. Reordering or extending this list changes the colours of existing
 * names.
 */
const COLORS = ['#0a84c6', '#2a9d8f', '#e76f51', '#e9a23b', '#6a4c93', '#3d5a80', '#d1495b', '#588157'];

/**
 * The shift keeps the sum an unsigned 32-bit number, so the remainders taken from it are never
 * negative. "A" gives 7 * 31 + 65 = 282, and 282 % 8 picks the third colour.
 */
const hash = (text: string) => [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);

/**
 * Works in a single pass, so the ampersands it inserts are not escaped again.
 */
export const escapeXml = (text: string) => text.replace(/[<>&"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

export const colorOf = (text: string) => COLORS[hash(text) % COLORS.length]!;

/**
 * Takes the first letters of at most two words: "corner book shop" gives "CB", and a blank name
 * gives an empty string.
 */
const initials = (name: string) =>
  name
    .split(/\s+/)
    .filter(Boolean)
    .slice(0, 2)
    .map((word) => word[0]!.toUpperCase())
    .join('');

const frame = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240" width="240" height="240">${content}</svg>`;

const letters = (name: string, y: number, size: number) =>
  `<text x="120" y="${y}" font-family="Nunito, Helvetica, Arial, sans-serif" font-weight="700" font-size="${size}" fill="#fff" text-anchor="middle">${escapeXml(initials(name))}</text>`;

export const logo = (name: string) => {
  const color = colorOf(name);
  return frame(
    `<rect width="240" height="240" fill="${color}"/><path d="M36 84 56 44h128l20 40a21 21 0 0 1-42 0 21 21 0 0 1-42 0 21 21 0 0 1-42 0 21 21 0 0 1-42 0z" fill="#fff" opacity=".92"/>${letters(name, 188, 76)}`,
  );
};

export const portrait = (name: string) => {
  const color = colorOf(name);
  // Uses the same hash with another divisor, so the skin tone is as stable as the clothing colour.
  const skin = ['#f3c9a5', '#e0ac7e', '#c98d5f'][hash(name) % 3];
  return frame(
    `<rect width="240" height="240" fill="${color}" opacity=".25"/><path d="M40 240c0-50 36-78 80-78s80 28 80 78z" fill="${color}"/><circle cx="120" cy="104" r="48" fill="${skin}"/><path d="M70 104c-6-44 22-66 52-66 34 0 54 26 48 66-8-22-24-32-46-32s-42 8-54 32z" fill="#2b2a33"/><circle cx="103" cy="110" r="5" fill="#2b2a33"/><circle cx="137" cy="110" r="5" fill="#2b2a33"/><path d="M104 126q16 14 32 0" stroke="#2b2a33" stroke-width="4" fill="none" stroke-linecap="round"/>`,
  );
};

/** Offset of the facial features for each head angle. */
const TURNS: Record<string, [x: number, y: number]> = {
  right: [22, 0],
  left: [-22, 0],
  above: [0, -22],
  below: [0, 22],
};

/** Placeholder for a face photo that has not been taken yet. */
export const faceOutline = (angle: string) => {
  // An unknown angle leaves the features centred. Only they are shifted, while the head and
  // shoulders stay in place.
  const [x, y] = TURNS[angle] ?? [0, 0];
  return frame(
    `<rect width="240" height="240" fill="#f0f2f4"/><g fill="none" stroke="#9aa5b1" stroke-width="5" stroke-linecap="round"><path d="M46 240c4-40 34-58 74-58s70 18 74 58"/><ellipse cx="120" cy="104" rx="52" ry="62"/><g transform="translate(${x} ${y})"><path d="M100 94v4M140 94v4M120 100v14M104 130q16 10 32 0"/></g></g>`,
  );
};

/** Thumbnail of a filled-in letter. */
export const letterPicture = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 420 594" width="840" height="1188"><rect width="420" height="594" fill="#fff"/><text x="210" y="64" font-family="Helvetica, Arial, sans-serif" font-weight="700" font-size="17" text-anchor="middle">ADDENDUM PERUBAHAN REKENING</text>${Array.from({ length: 14 }, (_, index) => `<rect x="46" y="${104 + index * 24}" width="${index % 5 === 4 ? 180 : 328}" height="7" rx="3" fill="#cbd5e1"/>`).join('')}<path d="M270 500c18-30 30 20 44-8s24 12 40-6" stroke="#1e3a8a" stroke-width="3" fill="none"/><rect x="262" y="520" width="104" height="2" fill="#334155"/></svg>`;
