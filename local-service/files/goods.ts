/** SVG product images. "M" is a placeholder for the main colour, "D" for its dark tone, "L" for its light one. */
const SHAPES: Record<string, string> = {
  cup: '<path d="M160 112h16a24 24 0 0 1 0 48h-20" fill="none" stroke="D" stroke-width="12"/><path d="M68 96h96v44a40 40 0 0 1-40 40h-16a40 40 0 0 1-40-40z" fill="M"/><ellipse cx="116" cy="96" rx="48" ry="12" fill="#6b4226"/><ellipse cx="116" cy="94" rx="22" ry="5" fill="#e8cfae"/><path d="M98 72q-8-12 0-24M122 72q-8-12 0-24" stroke="#fff" stroke-width="6" fill="none" stroke-linecap="round"/>',
  glass:
    '<path d="M128 30l-10 48" stroke="D" stroke-width="8" stroke-linecap="round"/><path d="M72 74h96l-12 116a10 10 0 0 1-10 9H94a10 10 0 0 1-10-9z" fill="#fff" opacity=".75"/><path d="M76 104h88l-9 84a10 10 0 0 1-10 8H95a10 10 0 0 1-10-8z" fill="M"/><rect x="92" y="112" width="22" height="22" rx="5" fill="#fff" opacity=".5" transform="rotate(12 103 123)"/><rect x="122" y="120" width="22" height="22" rx="5" fill="#fff" opacity=".4" transform="rotate(-10 133 131)"/><rect x="66" y="68" width="108" height="12" rx="6" fill="D"/>',
  bottle:
    '<rect x="104" y="34" width="32" height="20" rx="5" fill="D"/><path d="M106 54h28v20c0 12 22 16 22 40v72a12 12 0 0 1-12 12H96a12 12 0 0 1-12-12v-72c0-24 22-28 22-40z" fill="M"/><rect x="84" y="122" width="72" height="44" fill="#fff"/><rect x="96" y="134" width="48" height="7" rx="3" fill="D"/><rect x="104" y="147" width="32" height="6" rx="3" fill="L"/>',
  bag: '<path d="M76 58h88l8 128a12 12 0 0 1-12 12H80a12 12 0 0 1-12-12z" fill="M"/><path d="M76 58h88l2 22H74z" fill="D"/><circle cx="120" cy="132" r="30" fill="#fff"/><path d="M106 146c-8-14 6-36 24-28 8 14-6 36-24 28z" fill="#6b4226"/><path d="M109 143c8-2 6-16 18-22" stroke="#fff" stroke-width="3" fill="none"/>',
  bread:
    '<path d="M46 138c0-46 36-72 74-72s74 26 74 72c0 18-14 30-30 30H76c-16 0-30-12-30-30z" fill="M"/><path d="M84 92l16 40M118 84l8 44M152 94l-4 36" stroke="D" stroke-width="8" stroke-linecap="round"/>',
  cake: '<path d="M56 120l110-46 22 46v56a10 10 0 0 1-10 10H66a10 10 0 0 1-10-10z" fill="L"/><path d="M56 120l110-46 22 46z" fill="M"/><path d="M56 138h132v14H56z" fill="M"/><circle cx="150" cy="72" r="14" fill="#d1495b"/><path d="M150 58q4-12 14-14" stroke="#588157" stroke-width="4" fill="none"/>',
  donut:
    '<circle cx="120" cy="124" r="68" fill="#e0ac6e"/><path d="M120 62c38 0 62 28 62 58 0 12-12 4-18 12s-12 14-24 10-18 12-30 6-14-8-26-8-26-8-26-20c0-30 24-58 62-58z" fill="M"/><circle cx="120" cy="120" r="22" fill="#fff"/><g stroke-width="6" stroke-linecap="round"><path d="M84 94l8 6M150 88l-6 8" stroke="#fff"/><path d="M110 80h10M160 112l2 8" stroke="D"/></g>',
  plate:
    '<ellipse cx="120" cy="142" rx="86" ry="42" fill="#fff"/><ellipse cx="120" cy="138" rx="62" ry="28" fill="#edf1f5"/><path d="M76 132c0-34 26-50 48-50s40 18 40 48c-22 14-62 16-88 2z" fill="M"/><circle cx="152" cy="126" r="14" fill="#fff"/><circle cx="152" cy="126" r="6" fill="#f2b134"/><path d="M84 112q-12-18 4-28 12 12 6 26z" fill="#588157"/>',
  bowl: '<path d="M44 112h152c0 46-30 76-62 76h-28c-32 0-62-30-62-76z" fill="M"/><ellipse cx="120" cy="112" rx="76" ry="20" fill="#f6dfb0"/><path d="M72 110q12-14 24 0t24 0 24 0 24 0" stroke="#e9a23b" stroke-width="7" fill="none" stroke-linecap="round"/><path d="M150 40l-22 66M168 46l-26 62" stroke="D" stroke-width="6" stroke-linecap="round"/>',
  jar: '<rect x="74" y="50" width="92" height="24" rx="6" fill="D"/><rect x="66" y="74" width="108" height="122" rx="20" fill="#fff" opacity=".8"/><rect x="74" y="96" width="92" height="92" rx="14" fill="M"/><rect x="74" y="120" width="92" height="40" fill="#fff"/><rect x="92" y="130" width="56" height="7" rx="3" fill="D"/><rect x="102" y="143" width="36" height="6" rx="3" fill="L"/>',
  box: '<path d="M120 52l72 32v80l-72 34-72-34V84z" fill="M"/><path d="M120 52l72 32-72 34-72-34z" fill="L"/><path d="M120 118l72-34v80l-72 34z" fill="D" opacity=".55"/><path d="M84 68l72 34v26" stroke="#fff" stroke-width="10" fill="none" opacity=".8"/>',
  shirt:
    '<path d="M88 56l-50 30 20 38 18-10v76a8 8 0 0 0 8 8h72a8 8 0 0 0 8-8v-76l18 10 20-38-50-30q-32 26-64 0z" fill="M"/><path d="M88 56q32 40 64 0" fill="none" stroke="D" stroke-width="8"/><circle cx="120" cy="140" r="16" fill="#fff" opacity=".8"/>',
  cloth:
    '<rect x="52" y="66" width="136" height="116" rx="12" fill="M"/><path d="M52 146h136v24a12 12 0 0 1-12 12H64a12 12 0 0 1-12-12z" fill="D"/><g fill="none" stroke="#fff" stroke-width="4" opacity=".85"><path d="M72 106q14-22 28 0-14 22-28 0zM106 106q14-22 28 0-14 22-28 0zM140 106q14-22 28 0-14 22-28 0z"/><path d="M60 134h120"/></g>',
  shoe: '<path d="M44 150c0-30 4-52 16-52 10 0 12 14 30 14 16 0 22-14 32-14 10 24 32 32 62 38 14 4 16 14 16 26H44z" fill="M"/><path d="M44 160h156v8a10 10 0 0 1-10 10H54a10 10 0 0 1-10-10z" fill="#fff"/><path d="M112 120l16-10M124 130l16-10M138 138l14-10" stroke="#fff" stroke-width="6" stroke-linecap="round"/>',
  book: '<path d="M64 58a10 10 0 0 1 10-10h98v140H76a12 12 0 0 0-12 12z" fill="M"/><path d="M172 188H78a11 11 0 0 0 0 20h94z" fill="#fff"/><path d="M82 48v140" stroke="D" stroke-width="7"/><rect x="100" y="76" width="54" height="10" rx="5" fill="#fff"/><rect x="100" y="96" width="38" height="8" rx="4" fill="L"/>',
  pencil:
    '<path d="M66 186l10-38L162 62a14 14 0 0 1 20 0l8 8a14 14 0 0 1 0 20L104 176z" fill="M"/><path d="M66 186l10-38 28 28z" fill="#f3d5ae"/><path d="M66 186l4-15 11 11z" fill="#333"/><path d="M150 74l28 28" stroke="D" stroke-width="8"/>',
  toy: '<circle cx="82" cy="74" r="20" fill="D"/><circle cx="158" cy="74" r="20" fill="D"/><circle cx="120" cy="98" r="46" fill="M"/><ellipse cx="120" cy="168" rx="48" ry="40" fill="M"/><ellipse cx="120" cy="172" rx="28" ry="26" fill="L"/><ellipse cx="120" cy="112" rx="20" ry="16" fill="L"/><circle cx="104" cy="92" r="5" fill="#333"/><circle cx="136" cy="92" r="5" fill="#333"/><ellipse cx="120" cy="106" rx="7" ry="5" fill="#333"/>',
  plant:
    '<path d="M120 140C70 130 60 90 66 58c38 4 58 36 54 82zM120 140c40-6 62-36 58-72-34 2-58 32-58 72zM120 144V92" fill="#588157" stroke="#3f6141" stroke-width="4"/><path d="M78 138h84l-9 54a10 10 0 0 1-10 8H97a10 10 0 0 1-10-8z" fill="M"/><rect x="72" y="130" width="96" height="18" rx="6" fill="D"/>',
  pill: '<g transform="rotate(-35 120 122)"><rect x="48" y="92" width="144" height="60" rx="30" fill="#fff"/><path d="M120 92h42a30 30 0 0 1 0 60h-42z" fill="M"/><path d="M66 108h36" stroke="L" stroke-width="8" stroke-linecap="round"/></g>',
  tyre: '<circle cx="120" cy="124" r="74" fill="#3a3f47"/><circle cx="120" cy="124" r="46" fill="#dfe5ea"/><circle cx="120" cy="124" r="16" fill="M"/><g stroke="M" stroke-width="10"><path d="M120 82v26M120 140v26M78 124h26M136 124h26"/></g>',
  tube: '<path d="M84 44h72l-8 118H92z" fill="M"/><path d="M84 44h72l-1 14H85z" fill="D"/><rect x="96" y="162" width="48" height="36" rx="6" fill="D"/><rect x="98" y="84" width="44" height="8" rx="4" fill="#fff"/><rect x="104" y="100" width="32" height="7" rx="3" fill="L"/>',
  tool: '<path d="M150 48a38 38 0 0 0-44 50l-52 52a18 18 0 0 0 26 26l52-52a38 38 0 0 0 50-46l-24 22-22-6-6-22z" fill="M"/><circle cx="68" cy="162" r="7" fill="#fff"/>',
  mug: '<path d="M154 96h14a22 22 0 0 1 22 22v16a22 22 0 0 1-22 22h-14" fill="none" stroke="M" stroke-width="14"/><rect x="62" y="70" width="96" height="118" rx="14" fill="M"/><path d="M110 150c-30-20-22-42-8-42 6 0 8 6 8 6s2-6 8-6c14 0 22 22-8 42z" fill="#fff"/>',
  fruit:
    '<path d="M120 88c-14-14-66-10-66 42 0 38 30 66 48 66 8 0 12-4 18-4s10 4 18 4c18 0 48-28 48-66 0-52-52-56-66-42z" fill="M"/><path d="M120 88q-2-26 14-38" stroke="#6b4226" stroke-width="7" fill="none" stroke-linecap="round"/><path d="M128 62q20-20 42-8-12 22-42 8z" fill="#588157"/><path d="M76 122q4-18 18-20" stroke="#fff" stroke-width="7" fill="none" stroke-linecap="round" opacity=".7"/>',
};

/**
 * Formats a colour in the space-separated CSS notation, so tone(200, 58, 54) gives hsl(200 58%
 * 54%). Saturation and light are passed as plain numbers from 0 to 100 and get their percent signs
 * here, while the hue goes in exactly as given, without wrapping or rounding. The result contains
 * no double quotes, which matters because goods places it inside quoted SVG attributes.
 */
const tone = (hue: number, saturation: number, light: number) => `hsl(${hue} ${saturation}% ${light}%)`;

/**
 * Returns a complete SVG string that depends on the two arguments alone, so the same kind and hue
 * give the same picture each time. The kind only selects an entry of SHAPES and does not appear in
 * the markup. The hue, in degrees, colours the placeholders, the background and the shadow.
 * Colours written into a shape as hex values, such as #6b4226 in the cup, stay the same for every
 * hue. Shapes are inserted without scaling or moving, so a new one has to be drawn in the
 * coordinates of the 240 by 240 square.
 */
export function goods(kind: string, hue: number): string {
  // The three tones share one hue and differ in saturation and lightness: D is the darkest at 38%,
  // M lies at 54% and L is the lightest at 78%, so a shape keeps its shading whatever the hue. The
  // keys must match the letters in the pattern below. A letter that is matched there but absent
  // here would end up in the picture as the word "undefined", and a key that the pattern lacks
  // would have no effect.
  const colors: Record<string, string> = { M: tone(hue, 58, 54), D: tone(hue, 52, 38), L: tone(hue, 64, 78) };
  // An unknown kind is drawn as the box, so that entry has to stay in the table. The parentheses
  // make the replacement apply to the fallback too. The pattern needs a quote on both sides of the
  // letter, because path data also uses M and L as commands: d="M160 112h16" is left alone, while
  // fill="M" is replaced. For a cup with hue 200, stroke="D" becomes stroke="hsl(200 52% 38%)".
  // The quotes are part of the match and therefore have to be written back around the colour. The
  // g flag covers shapes that use a placeholder several times.
  const shape = (SHAPES[kind] ?? SHAPES.box!).replace(
    /"([MDL])"/g,
    (_, letter: string) => `"${colors[letter]}"`,
  );
  // SVG paints in document order, so the background comes first, then the shadow, then the shape
  // on top of both. The background takes a hue 30 degrees further on, wrapped at 360: hue 350
  // gives 20. At 93% lightness it stays paler than all three shape tones. The shadow is a flat
  // ellipse centred at y 202 with a vertical radius of 9, so it reaches from 193 to 211, around
  // the lower edge of many shapes. It keeps the original hue, but with less saturation and an
  // opacity of .35.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240" width="240" height="240"><rect width="240" height="240" fill="${tone((hue + 30) % 360, 55, 93)}"/><ellipse cx="120" cy="202" rx="72" ry="9" fill="${tone(hue, 30, 70)}" opacity=".35"/>${shape}</svg>`;
}
