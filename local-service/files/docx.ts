/*
 * Builds a Word letter as a zip of three XML parts: content types, root relationships and a body
 * with the title above the paragraphs.
 */
import { contentTypes, escape, HEAD, relations } from './office';
import { zip } from './zip';

const MAIN = 'http://schemas.openxmlformats.org/wordprocessingml/2006/main';

/**
 * Sizes are in half-points, so 32 means 16 points.
 */
const paragraph = (text: string, bold = false) =>
  `<w:p><w:r>${bold ? '<w:rPr><w:b/><w:sz w:val="32"/></w:rPr>' : ''}<w:t xml:space="preserve">${escape(text)}</w:t></w:r></w:p>`;

export const letter = (title: string, paragraphs: string[]): Buffer =>
  zip({
    '[Content_Types].xml': contentTypes({ '/word/document.xml': 'wordprocessingml.document.main' }),
    '_rels/.rels': relations(['officeDocument', 'word/document.xml']),
    'word/document.xml': `${HEAD}<w:document xmlns:w="${MAIN}"><w:body>${paragraph(title, true)}${paragraphs.map((text) => paragraph(text)).join('')}</w:body></w:document>`,
  });
