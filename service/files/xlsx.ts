/*
 * Builds an Excel workbook from a sheet's title, columns and rows by writing the XML parts as text
 * and zipping them. The parts refer to each other by path, relation id and style number, so a
 * change in one must be matched in the others.
 */
import type { Sheet } from '../engine/declare';
import { zip } from './zip';

/**
 * Control characters go because XML 1.0 does not allow them even as references; tabs and line
 * breaks stay.
 */
const escape = (text: string) => text.replace(/[<>&"]/g, (letter) => `&#${letter.charCodeAt(0)};`).replace(/[\x00-\x08\x0b\x0c\x0e-\x1f]/g, '');

/**
 * `style` is a position in the `cellXfs` of the styles part: 0 plain, 1 bold. NaN and infinity are
 * written as text. Cells carry no address, so their order alone decides the column.
 */
const cell = (value: string | number, style = 0) =>
  typeof value === 'number' && Number.isFinite(value)
    ? `<c s="${style}"><v>${value}</v></c>`
    : `<c s="${style}" t="inlineStr"><is><t xml:space="preserve">${escape(String(value))}</t></is></c>`;

/**
 * Namespaces are compared letter for letter by the reader and must stay exactly as they are.
 */
const HEAD = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const MAIN = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main';
const PACKAGE = 'http://schemas.openxmlformats.org/package/2006';
const OFFICE = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships';
const TYPE = 'application/vnd.openxmlformats-officedocument.spreadsheetml';

/** A workbook of one sheet with a bold first row. */
export function workbook({ title, columns, rows }: Sheet): Buffer {
  const lines = [columns.map((name) => cell(name, 1)), ...rows.map((row) => row.map((value) => cell(value)))];
  // Measured on the heading and the first 200 rows, held to 48 and widened by 2: a longest text of
  // 10 gives 12, one of 90 gives 50.
  const widths = columns.map((name, index) => Math.min(48, Math.max(name.length, ...rows.slice(0, 200).map((row) => String(row[index] ?? '').length)) + 2));
  const relation = (id: number, kind: string, target: string) =>
    `<Relationship Id="rId${id}" Type="${OFFICE}/${kind}" Target="${target}"/>`;
  const relations = (...list: string[]) => `${HEAD}<Relationships xmlns="${PACKAGE}/relationships">${list.join('')}</Relationships>`;
  // Excel refuses some characters in a sheet name and more than 31 of them, so the title is
  // cleaned and cut before it is escaped; a cut afterwards could split a reference. An empty title
  // becomes "Data".
  return zip({
    '[Content_Types].xml': `${HEAD}<Types xmlns="${PACKAGE}/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/xl/workbook.xml" ContentType="${TYPE}.sheet.main+xml"/><Override PartName="/xl/worksheets/sheet1.xml" ContentType="${TYPE}.worksheet+xml"/><Override PartName="/xl/styles.xml" ContentType="${TYPE}.styles+xml"/></Types>`,
    '_rels/.rels': relations(relation(1, 'officeDocument', 'xl/workbook.xml')),
    'xl/_rels/workbook.xml.rels': relations(relation(1, 'worksheet', 'worksheets/sheet1.xml'), relation(2, 'styles', 'styles.xml')),
    'xl/workbook.xml': `${HEAD}<workbook xmlns="${MAIN}" xmlns:r="${OFFICE}"><sheets><sheet name="${escape(title.replace(/[\\/*?:[\]]/g, ' ').slice(0, 31) || 'Data')}" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    'xl/styles.xml': `${HEAD}<styleSheet xmlns="${MAIN}"><fonts count="2"><font><sz val="11"/><name val="Calibri"/></font><font><b/><sz val="11"/><name val="Calibri"/></font></fonts><fills count="1"><fill><patternFill patternType="none"/></fill></fills><borders count="1"><border/></borders><cellStyleXfs count="1"><xf/></cellStyleXfs><cellXfs count="2"><xf fontId="0"/><xf fontId="1" applyFont="1"/></cellXfs></styleSheet>`,
    'xl/worksheets/sheet1.xml': `${HEAD}<worksheet xmlns="${MAIN}"><cols>${widths.map((width, index) => `<col min="${index + 1}" max="${index + 1}" width="${width}" customWidth="1"/>`).join('')}</cols><sheetData>${lines.map((cells) => `<row>${cells.join('')}</row>`).join('')}</sheetData></worksheet>`,
  });
}
