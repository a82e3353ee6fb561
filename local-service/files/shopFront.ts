/*
 * Draws a shop page preview as one SVG string, 1000 by 629 units. shopFront picks a layout by
 * name, and the layouts build on shelf, which sets rows of product pictures from thing above bars
 * standing in for text. One hue colours everything that isn't white or grey.
 */
import { goods } from './goods';

const WIDE = 1000;
const HIGH = 629;
const KINDS = [
  'cup',
  'bag',
  'mug',
  'bottle',
  'cake',
  'jar',
  'bread',
  'glass',
  'donut',
  'box',
  'plant',
  'book',
];

/**
 * Relies on goods writing exactly this size text: if it changes there, replace finds nothing and
 * the picture keeps its own size and position.
 */
const thing = (kind: string, hue: number, x: number, y: number, side: number) =>
  goods(kind, hue).replace('width="240" height="240"', `x="${x}" y="${y}" width="${side}" height="${side}"`);

const bar = (x: number, y: number, width: number, fill: string, height = 14) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>`;

function shelf(hue: number, count: number, y: number, from = 0) {
  // Five pictures give (920 - 96) / 5 = 164.8 units each, so the last one ends at 960 and both
  // margins are 40.
  const side = (WIDE - 80 - (count - 1) * 24) / count;
  return Array.from({ length: count }, (_, place) => {
    const x = 40 + place * (side + 24);
    return (
      thing(KINDS[(from + place) % KINDS.length]!, hue + place * 24, x, y, side) +
      bar(x, y + side + 14, side * 0.8, '#cbd5e1') +
      bar(x, y + side + 36, side * 0.45, `hsl(${hue} 55% 45%)`)
    );
  }).join('');
}

/** Web shop theme previews: the content below the header, by layout. */
const LAYOUTS: Record<string, (hue: number) => string> = {
  wide: (hue) =>
    `<rect y="76" width="${WIDE}" height="270" fill="hsl(${hue} 60% 90%)"/>${thing('cup', hue, 610, 86, 250)}${bar(60, 160, 380, `hsl(${hue} 50% 35%)`, 34)}${bar(60, 214, 300, '#94a3b8')}<rect x="60" y="254" width="150" height="44" rx="22" fill="hsl(${hue} 55% 45%)"/>${shelf(hue, 5, 376)}`,
  // The third row ends at about 649, so the frame's lower edge at 629 crops it.
  dense: (hue) => shelf(hue, 6, 104) + shelf(hue + 40, 6, 310, 6) + shelf(hue + 80, 6, 516, 3),
  story: (hue) =>
    `${thing('plant', hue, 40, 110, 440)}${bar(530, 150, 360, `hsl(${hue} 50% 35%)`, 34)}${[0, 1, 2, 3].map((line) => bar(530, 214 + line * 28, 410 - line * 40, '#cbd5e1')).join('')}<rect x="530" y="350" width="170" height="48" rx="6" fill="hsl(${hue} 55% 45%)"/>${shelf(hue, 4, 590)}`,
};

/**
 * SVG paints in document order, so the header comes after the layout and covers whatever reaches
 * into the top 76 units. Unknown layouts fall back to wide.
 */
export const shopFront = (layout: string, hue: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDE} ${HIGH}" width="${WIDE}" height="${HIGH}"><rect width="${WIDE}" height="${HIGH}" fill="#fff"/>${(LAYOUTS[layout] ?? LAYOUTS.wide!)(hue)}<rect width="${WIDE}" height="76" fill="hsl(${hue} 55% 45%)"/><circle cx="62" cy="38" r="18" fill="#fff"/>${bar(94, 29, 130, '#fff', 18)}${[0, 1, 2, 3].map((entry) => bar(560 + entry * 106, 31, 76, '#ffffffb3')).join('')}</svg>`;
