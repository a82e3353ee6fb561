/*
 * Writes PDF files by hand, without a library. The small helpers return drawing commands as text,
 * report arranges them into table pages, and assemble wraps finished page streams in numbered
 * objects with the cross-reference table. Coordinates are in points and y grows upwards from the
 * bottom of the page. The whole file is built as a string in which one character stands for one
 * byte.
 */
import type { Sheet } from '../engine/declare';

const WIDTH = 842;
const HEIGHT = 595;
const MARGIN = 40;
const LINE = 16;
/**
 * The 60 points are kept for the heading: (595 - 80 - 60) / 16 gives 28 rows.
 */
const PER_PAGE = Math.floor((HEIGHT - 2 * MARGIN - 60) / LINE);

/** Escapes a PDF string; characters outside Latin-1 become "?". */
const quote = (text: string) => `(${text.replace(/[^\x20-\x7e\xa0-\xff]/g, '?').replace(/[\\()]/g, '\\$&')})`;

export const INK = '0.13 0.16 0.22';

export const write = (text: string, x: number, y: number, size: number, font = 'F1', color = INK) =>
  `BT /${font} ${size} Tf ${color} rg ${x.toFixed(1)} ${y.toFixed(1)} Td ${quote(text)} Tj ET`;

export const area = (x: number, y: number, width: number, height: number, color: string) =>
  `${color} rg ${x} ${y} ${width} ${height} re f`;

/**
 * Cuts text by an estimated 4.9 points per letter. A width of 190 holds 38 letters, so longer text
 * keeps 37 and gets a full stop.
 */
export const fit = (text: string, width: number) => {
  const letters = Math.floor(width / 4.9);
  return text.length > letters ? `${text.slice(0, Math.max(1, letters - 1))}.` : text;
};

/** A paginated table with a heading and page numbers. */
export function report({ title, columns, rows }: Sheet, subtitle = ''): Buffer {
  // Column weights come from the longest text in the header and the first 100 rows, held between 6
  // and 34 so that one column cannot crowd out the others.
  const weights = columns.map((name, index) =>
    Math.min(
      34,
      Math.max(6, name.length, ...rows.slice(0, 100).map((row) => String(row[index] ?? '').length)),
    ),
  );
  // Weights of 6 and 34 share 762 points, so the unit is 19.05 and the second column starts at
  // 154.3.
  const unit = (WIDTH - 2 * MARGIN) / weights.reduce((sum, weight) => sum + weight, 0);
  const starts = weights.map(
    (_, index) => MARGIN + unit * weights.slice(0, index).reduce((sum, weight) => sum + weight, 0),
  );
  // An empty table still gets one page with its header.
  const count = Math.max(1, Math.ceil(rows.length / PER_PAGE));
  const pages = Array.from({ length: count }, (_, page) => {
    const top = HEIGHT - MARGIN;
    const head = top - 48;
    const line = (values: (string | number)[], y: number, font = 'F1') =>
      values.map((value, index) =>
        write(
          fit(
            typeof value === 'number' ? value.toLocaleString('en-US') : String(value),
            unit * weights[index]! - 4,
          ),
          starts[index]! + 4,
          y,
          9,
          font,
        ),
      );
    return [
      write(title, MARGIN, top - 8, 16, 'F2', '0.05 0.45 0.75'),
      write(subtitle, MARGIN, top - 24, 9, 'F1', '0.4 0.44 0.5'),
      area(MARGIN, head - 5, WIDTH - 2 * MARGIN, LINE, '0.92 0.96 1'),
      ...line(columns, head, 'F2'),
      ...rows
        .slice(page * PER_PAGE, (page + 1) * PER_PAGE)
        .flatMap((row, index) => line(row, head - LINE * (index + 1))),
      write(`${page + 1} / ${count}`, WIDTH - MARGIN - 30, MARGIN - 16, 8, 'F1', '0.4 0.44 0.5'),
    ].join('\n');
  });
  return assemble(pages);
}

export type Photo = { bytes: Uint8Array; width: number; height: number };

/** Reads a JPEG's dimensions from its frame header. */
export function readJpeg(bytes: Uint8Array): Photo | undefined {
  if (bytes[0] !== 0xff || bytes[1] !== 0xd8) return undefined;
  const number = (at: number) => bytes[at]! * 256 + bytes[at + 1]!;
  // Hops from segment to segment by the stored length, which excludes the two marker bytes.
  // Markers C0 to C2 are frame headers, with the height before the width.
  for (let at = 2; at + 9 < bytes.length; at += 2 + number(at + 2))
    if (bytes[at + 1]! >= 0xc0 && bytes[at + 1]! <= 0xc2)
      return { bytes, height: number(at + 5), width: number(at + 7) };
  return undefined;
}

/** Builds a PDF from page content streams, which refer to the photo as "P1". */
export function assemble(pages: string[], width = WIDTH, height = HEIGHT, photo?: Photo): Buffer {
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // An object's number is its position in this array plus one, and the references rely on it. Two
  // pages take 5 and 7, their contents 6 and 8, and the photo 9.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${5 + index * 2} 0 R`).join(' ')}] >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Resources << /Font << /F1 3 0 R /F2 4 0 R >> ${photo ? `/XObject << /P1 ${5 + pages.length * 2} 0 R >>` : ''} >> /Contents ${6 + index * 2} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
    ...(photo
      ? [
          `<< /Type /XObject /Subtype /Image /Width ${photo.width} /Height ${photo.height} /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode /Length ${photo.bytes.length} >>\nstream\n${Buffer.from(photo.bytes).toString('latin1')}\nendstream`,
        ]
      : []),
  ];
  let text = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = text.length;
    text += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  const start = text.length;
  text += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  // Each entry must be exactly 20 bytes long, including the space before the line break.
  text += places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  text += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  // Latin-1 keeps one byte per character; another encoding could shift the recorded offsets and
  // stream lengths.
  return Buffer.from(text, 'latin1');
}
