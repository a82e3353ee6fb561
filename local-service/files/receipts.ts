/*
 * Draws a sales receipt and a narrow till receipt as single-page PDFs, and an SVG preview of each
 * receipt design. Both receipts work out their positions from the number of rows, join the drawing
 * commands into one content stream and hand it to assemble. The sales receipt and the preview take
 * their colours, band and row step from the same design record, so a change there shows in both.
 */
import { area, assemble, fit, INK, write, type Photo } from './pdf';

type Fact = { title: string; value: string };
type Line = { name: string; qty: number; amount: string };

export type Receipt = {
  store: string;
  heading: string;
  buyer: { title: string; lines: string[] };
  facts: Fact[];
  lines: Line[];
  total?: Fact;
  signature?: Photo;
};

const WIDTH = 420;
const HEIGHT = 595;
const MARGIN = 32;
const RIGHT = WIDTH - MARGIN;
/**
 * PDF colours are red, green and blue from 0 to 1, separated by spaces.
 */
const GREY = '0.45 0.49 0.55';
const WHITE = '1 1 1';

/** In the same order as the receipt design records. */
const DESIGNS = [
  { color: INK, tint: '0.94 0.94 0.95', hasBand: false, step: 20 },
  { color: '0 0.47 0.81', tint: '0.9 0.95 1', hasBand: true, step: 20 },
  { color: '0.16 0.62 0.36', tint: WHITE, hasBand: false, step: 15 },
];

/**
 * Places count from 1 and wrap around, so 4 gives the first design again. Place 0 gives index -1,
 * which finds nothing and falls back to the first.
 */
const designOf = (place: number) => DESIGNS[(place - 1) % DESIGNS.length] ?? DESIGNS[0]!;

/** Approximate text width in Helvetica. */
const widthOf = (text: string, size: number) =>
  [...text].reduce(
    (sum, letter) => sum + (/[.,: il]/.test(letter) ? 0.28 : /[A-Z]/.test(letter) ? 0.68 : 0.55),
    0,
  ) * size;

/**
 * PDF text starts at its left edge, so the estimated width is subtracted to make it end near x.
 */
const atRight = (text: string, x: number, y: number, size: number, font?: string, color?: string) =>
  write(text, x - widthOf(text, size), y, size, font, color);

/** The sales receipt as a PDF, in one of the `DESIGNS`. */
export function salesReceipt(receipt: Receipt, design: number): Buffer {
  const { color, tint, hasBand, step } = designOf(design);
  const { buyer, facts, lines, total, signature } = receipt;
  const onTop = hasBand ? WHITE : color;
  const factsTop = 490;
  // The table starts below the longer of the two blocks above it; the extra 1 is the buyer's
  // title. Three buyer lines and two facts take 4 * 14 points, which puts the top at 406.
  const top = factsTop - 28 - Math.max(buyer.lines.length + 1, facts.length) * 14;
  const bottom = top - step * (lines.length + 1);
  const page = [
    hasBand ? area(0, HEIGHT - 72, WIDTH, 72, color) : area(MARGIN, HEIGHT - 72, RIGHT - MARGIN, 1, color),
    write(fit(receipt.store, 190), MARGIN, HEIGHT - 46, 16, 'F2', onTop),
    atRight(receipt.heading, RIGHT, HEIGHT - 46, 11, 'F2', onTop),
    ...(buyer.lines.length ? [write(buyer.title, MARGIN, factsTop, 8, 'F1', GREY)] : []),
    ...buyer.lines.map((text, index) =>
      write(fit(text, 170), MARGIN, factsTop - 14 * (index + 1), 9, index ? 'F1' : 'F2'),
    ),
    ...facts.flatMap(({ title, value }, index) => [
      write(fit(title, 90), 220, factsTop - 14 * index, 8, 'F1', GREY),
      atRight(value, RIGHT, factsTop - 14 * index, 9),
    ]),
    area(MARGIN, top - 6, RIGHT - MARGIN, 0.7, color),
    ...lines.flatMap(({ name, qty, amount }, index) => {
      // The tint begins 6 points below the baseline and is one step high, so it meets the
      // neighbouring rows without a gap.
      const y = top - step * (index + 1);
      return [
        ...(index % 2 ? [] : [area(MARGIN, y - 6, RIGHT - MARGIN, step, tint)]),
        write(fit(name, 220), MARGIN + 6, y, 9),
        atRight(`${qty} x`, 290, y, 9, 'F1', GREY),
        atRight(amount, RIGHT - 6, y, 9),
      ];
    }),
    area(MARGIN, bottom + step - 6, RIGHT - MARGIN, 0.7, color),
    ...(total
      ? [
          write(total.title, 220, bottom - 8, 10, 'F2'),
          atRight(total.value, RIGHT - 6, bottom - 8, 13, 'F2', color),
        ]
      : []),
    ...(signature
      ? [`q 130 0 0 ${(130 * signature.height) / signature.width} ${RIGHT - 130} 60 cm /P1 Do Q`]
      : []),
  ];
  // The page draws the signature as P1, the name under which assemble registers the photo.
  return assemble([page.join('\n')], WIDTH, HEIGHT, signature);
}

/** The narrow POS printer receipt as a PDF. */
export function tillReceipt(head: string, facts: string[], lines: Line[], total: Fact, note: string): Buffer {
  const width = 226;
  const rows = [
    ...head.split('\n').map((text) => [text, '', 'F2']),
    ...facts.map((text) => [text]),
    ['', ''],
    ...lines.map(({ name, qty, amount }) => [`${qty} ${fit(name, 130)}`, amount]),
    ['', ''],
    [total.title, total.value, 'F2'],
    ['', ''],
    ...note.split('\n').map((text) => [text]),
  ] as [text: string, amount?: string, font?: string][];
  // The paper grows with its content: 20 rows give a height of 320, and the last baseline is
  // always at 26.
  const height = 40 + rows.length * 14;
  const page = rows.flatMap(([text, amount, font], index) => {
    const y = height - 28 - index * 14;
    // An empty text stands for a separator line, so a blank line in the head or note draws one
    // too.
    if (text === '') return area(12, y + 3, width - 24, 0.5, GREY);
    // Rows without an amount are centred.
    if (!amount) return write(text, (width - widthOf(text, 9)) / 2, y, 9, font);
    return [write(text, 12, y, 9, font), atRight(amount, width - 12, y, 9, font)];
  });
  return assemble([page.join('\n')], width, height);
}

/**
 * Converts a PDF colour for use in SVG: "0 0.47 0.81" becomes rgb(0,120,207).
 */
const css = (color: string) => `rgb(${color.split(' ').map((part) => Math.round(Number(part) * 255))})`;

/** Thumbnail for the design picker. */
export function designPicture(place: number) {
  const { color, tint, hasBand, step } = designOf(place);
  const bar = (x: number, y: number, width: number, fill: string, height = 8) =>
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height > 2 ? 3 : 0}" fill="${fill}"/>`;
  const grey = '#cbd5e1';
  const ink = css(color);
  const top = hasBand ? '#fff' : ink;
  const lines = [0, 1, 2, 3, 4].map((line) => {
    // Rows are stretched by 1.4, so a step of 20 becomes 28 and the tighter design still looks
    // tighter.
    const y = 216 + line * step * 1.4;
    const background = line % 2 ? '' : bar(32, y - 8, 356, css(tint), step * 1.4);
    return background + bar(40, y, 130 + ((line * 37) % 60), grey) + bar(330, y, 50, grey);
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 420 595" width="840" height="1190"><rect width="420" height="595" fill="#fff"/>${hasBand ? `<rect width="420" height="72" fill="${ink}"/>` : bar(32, 72, 356, ink, 2)}${bar(32, 34, 130, top, 14)}${bar(300, 38, 88, top)}${bar(32, 106, 60, grey)}${bar(32, 124, 120, grey)}${bar(32, 142, 96, grey)}${bar(250, 106, 138, grey)}${bar(250, 124, 138, grey)}${bar(32, 196, 356, ink, 2)}${lines.join('')}${bar(220, 400, 60, grey, 10)}${bar(318, 396, 70, ink, 16)}</svg>`;
}
