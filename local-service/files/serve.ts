/*
 * Answers GET requests for uploads, drawn pictures, map tiles, PDFs and QR codes with bytes and a
 * content type. PLACES pairs path patterns with functions; sendFile runs the first pattern that
 * fits and hands over the call and the first captured part of the path. An undefined result means
 * that no pattern fits, and handle then goes on to its routes. An unknown upload differs: it ends
 * here with a 404.
 */
import { readFileSync } from 'node:fs';
import { refuse } from '../engine/responses';
import type { Call, ServiceResponse } from '../engine/types';
import { goods } from './goods';
import { guidePicture } from './guides';
import { mapTile } from './mapTile';
import { report } from './pdf';
import { faceOutline, letterPicture, logo, portrait } from './pictures';
import { BANNER, qrPicture } from './qrCode';
import { designPicture } from './receipts';
import { shopFront } from './shopFront';

/**
 * The content type, not the path's ending, tells the browser what it gets: the staff_face and
 * admin paths end in .png but are answered with SVG.
 */
const svg = (text: string): ServiceResponse => ({ status: 200, bytes: text, contentType: 'image/svg+xml' });

const PLACES: [RegExp, (call: Call, name: string) => ServiceResponse][] = [
  [
    /^\/uploads\/(?:v\/)?([^/]+)$/,
    ({ db }, name) => {
      const file = db.files.get(name);
      return file
        ? { status: 200, bytes: file.bytes, contentType: file.type }
        : refuse(404, 'File not found');
    },
  ],
  [/^\/pictures\/logo\/(.+)\.svg$/, ({ query }, name) => svg(logo(query.name ?? name))],
  [
    /^\/pictures\/goods\/(.+)\.svg$/,
    (_call, name) => {
      // The name cup-120 gives the kind cup and the hue 120; plain cup gives the hue 0.
      const [kind, hue] = name.split('-');
      return svg(goods(kind!, Number(hue) || 0));
    },
  ],
  [
    /^\/pictures\/shop\/(.+)\.svg$/,
    (_call, name) => {
      const [layout, hue] = name.split('-');
      return svg(shopFront(layout!, Number(hue) || 0));
    },
  ],
  [
    /^\/pictures\/document\/.+\.pdf$/,
    ({ query }) => ({
      status: 200,
      bytes: report({
        title: query.title ?? 'Dokumen',
        columns: ['Langkah', 'Keterangan'],
        rows: [1, 2, 3, 4, 5].map((step) => [step, 'Ikuti urutan kerja dan catat hasilnya di buku outlet.']),
      }),
      contentType: 'application/pdf',
    }),
  ],
  [
    /^\/pictures\/code\/(.+)\.png$/,
    ({ query }, text) => ({
      status: 200,
      bytes: qrPicture(
        decodeURIComponent(text),
        Number(query.width) || 480,
        Number(query.height) || 480,
        query.banner ? BANNER : undefined,
      ),
      contentType: 'image/png',
    }),
  ],
  [
    /^\/tiles\/(\d+\/\d+\/\d+)\.png$/,
    (_call, place) => {
      // /tiles/15/26107/16962.png gives zoom 15, x 26107 and y 16962. The pattern admits digits
      // alone, so Number can't yield NaN.
      const [zoom, x, y] = place.split('/').map(Number);
      return { status: 200, bytes: mapTile(zoom!, x!, y!), contentType: 'image/png' };
    },
  ],
  [
    /^\/img\/(no_data_item|no_data_other|zemtak_white_min)\.png$/,
    (_call, name) => ({
      status: 200,
      bytes: readFileSync(`src/assets/served/img/${name}.png`),
      contentType: 'image/png',
    }),
  ],
  [/^\/img\/staff_face\/(\w+)\.png$/, (_call, angle) => svg(faceOutline(angle))],
  [/^\/admin\/img\/admin\/(\w+)\.png$/, (_call, name) => svg(guidePicture(name))],
  [/^\/pictures\/(letter)\.svg$/, () => svg(letterPicture())],
  [/^\/pictures\/receipt\/(\d+)\.svg$/, (_call, design) => svg(designPicture(Number(design)))],
  [/^\/pictures\/person\/(.+)\.svg$/, (_call, name) => svg(portrait(decodeURIComponent(name)))],
];

/** Serves generated images and uploaded files. */
export function sendFile(call: Call): ServiceResponse | undefined {
  if (call.method !== 'GET') return undefined;
  for (const [form, send] of PLACES) {
    const match = form.exec(call.path);
    // The document pattern captures nothing, so match[1] is undefined there; its function doesn't
    // take that argument.
    if (match) return send(call, match[1]!);
  }
  return undefined;
}
