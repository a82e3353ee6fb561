/*
 * Holds what the HTML pages share: the style sheet, escaping, the page shell and the check for
 * membership. A page wrapped in forMembers runs its render function only if the token in the query
 * belongs to a session whose user is a member of the store; otherwise show builds a 401 page.
 */
import { page } from '../engine/responses';
import type { Handler, ServiceResponse } from '../engine/types';

const STYLE = `
:root{color-scheme:light;font-family:Nunito,-apple-system,"Segoe UI",Roboto,sans-serif;color:#1f2a37;background:#f5f7fa}
*{box-sizing:border-box}body{margin:0;padding:16px 16px 48px;max-width:880px;margin-inline:auto;line-height:1.5}
h1{font-size:22px;margin:4px 0 2px}h2{font-size:17px;margin:0 0 4px}p{margin:6px 0}small,.muted{color:#64748b}
a{color:#0a84c6;text-decoration:none}.card{display:block;background:#fff;border-radius:14px;padding:16px;margin:12px 0;box-shadow:0 1px 3px #0f172a1a;color:inherit}
.row{display:flex;gap:14px;align-items:center}.row img{width:72px;height:72px;border-radius:12px;flex:none}
table{width:100%;border-collapse:collapse;font-size:14px}th,td{text-align:left;padding:9px 8px;border-bottom:1px solid #e5eaf0}td.n,th.n{text-align:right;font-variant-numeric:tabular-nums}
th{color:#64748b;font-weight:600}.scroll{overflow-x:auto}.chips{display:flex;flex-wrap:wrap;gap:8px;margin:12px 0}
.chip{padding:7px 13px;border-radius:99px;background:#fff;border:1px solid #d8e0e8;color:#334155;font-size:14px}.chip.on{background:#0a84c6;border-color:#0a84c6;color:#fff}
button,.button{font:inherit;font-weight:700;border:0;border-radius:10px;padding:11px 18px;background:#0a84c6;color:#fff;cursor:pointer}
input{font:inherit;padding:8px 10px;border:1px solid #cbd5e1;border-radius:9px;background:#fff}`;

/**
 * Null and undefined become empty text. "<" turns into "&#60;", and quotes are covered too, so the
 * result also fits inside quoted attributes.
 */
export const escapeHtml = (value: unknown) =>
  String(value ?? '').replace(/[<>&"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

/**
 * The title is escaped here but the content is inserted as it is, so callers must escape the
 * values they put into it.
 */
export const show = (language: string, title: string, content: string): ServiceResponse =>
  page(
    `<!doctype html><html lang="${language === 'id' ? 'id' : 'en'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${escapeHtml(title)}</title><style>${STYLE}</style><body>${content}</body></html>`,
  );

/** For a page that takes the store and the access token from its URL. */
export const forMembers =
  (render: Handler): Handler =>
  (call) => {
    // Pages name the store either sid or store_id; store_id wins if both are there.
    const { token, sid, store_id = sid, lang = 'id' } = call.query;
    const session = call.db.rows('session').find((row) => row.access_token === token);
    const isMember = call.db
      .rows('membership')
      .some((row) => row.user_id === session?.user_id && String(row.store_id) === store_id);
    // render gets the call unchanged, so pages look up the store themselves.
    if (isMember) return render(call);
    const text = lang === 'id' ? 'Silakan masuk kembali' : 'Please sign in again';
    return { ...show(lang, text, `<h1>${text}</h1>`), status: 401 };
  };
