/*
 * Turns a sheet of columns and rows into an Excel workbook with one worksheet. workbook writes
 * each XML part as text, with cell making the single cells, and zip packs the parts into the
 * archive that is returned.
 */
import type { Sheet } from '../engine/declare';
import { contentTypes, escape, HEAD, OFFICE, relations } from './office';
import { zip } from './zip';

/**
 * Finite numbers stay numeric, so Excel can calculate with them; anything else, NaN included,
 * becomes inline text. The style is an index into cellXfs in styles.xml: 0 is plain, 1 is bold.
 */
const cell = (value: string | number, style = 0) =>
  typeof value === 'number' && Number.isFinite(value)
    ? `<c s="${style}"><v>${value}</v></c>`
    : `<c s="${style}" t="inlineStr"><is><t xml:space="preserve">${escape(String(value))}</t></is></c>`;

const MAIN = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main';

export function workbook({ title, columns, rows }: Sheet): Buffer {
  const lines = [columns.map((name) => cell(name, 1)), ...rows.map((row) => row.map((value) => cell(value)))];
  // Widths count characters in the heading and the first 200 rows: a longest value of 7 gives 9,
  // and 48 is the limit.
  const widths = columns.map((name, index) =>
    Math.min(
      48,
      Math.max(name.length, ...rows.slice(0, 200).map((row) => String(row[index] ?? '').length)) + 2,
    ),
  );
  // Excel forbids some characters in sheet names and allows 31 at most. The title is cut before
  // escaping, so no XML entity gets split.
  return zip({
    '[Content_Types].xml': contentTypes({
      '/xl/workbook.xml': 'spreadsheetml.sheet.main',
      '/xl/worksheets/sheet1.xml': 'spreadsheetml.worksheet',
      '/xl/styles.xml': 'spreadsheetml.styles',
    }),
    '_rels/.rels': relations(['officeDocument', 'xl/workbook.xml']),
    'xl/_rels/workbook.xml.rels': relations(['worksheet', 'worksheets/sheet1.xml'], ['styles', 'styles.xml']),
    'xl/workbook.xml': `${HEAD}<workbook xmlns="${MAIN}" xmlns:r="${OFFICE}"><sheets><sheet name="${escape(title.replace(/[\\/*?:[\]]/g, ' ').slice(0, 31) || 'Data')}" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    'xl/styles.xml': `${HEAD}<styleSheet xmlns="${MAIN}"><fonts count="2"><font><sz val="11"/><name val="Calibri"/></font><font><b/><sz val="11"/><name val="Calibri"/></font></fonts><fills count="1"><fill><patternFill patternType="none"/></fill></fills><borders count="1"><border/></borders><cellStyleXfs count="1"><xf/></cellStyleXfs><cellXfs count="2"><xf fontId="0"/><xf fontId="1" applyFont="1"/></cellXfs></styleSheet>`,
    'xl/worksheets/sheet1.xml': `${HEAD}<worksheet xmlns="${MAIN}"><cols>${widths.map((width, index) => `<col min="${index + 1}" max="${index + 1}" width="${width}" customWidth="1"/>`).join('')}</cols><sheetData>${lines.map((cells) => `<row>${cells.join('')}</row>`).join('')}</sheetData></worksheet>`,
  });
}
