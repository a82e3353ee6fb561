/*
 * Renders the news as a list of cards, newest first, or as one article when the query's slug
 * matches. An unknown slug shows the list again. Both views sit behind forMembers.
 */
import type { Call, Row } from '../engine/types';
import { escapeHtml, forMembers, show } from './frame';

/**
 * Sorts a copy, because sort works in place and would reorder the database's own rows.
 */
const byDate = (call: Call) =>
  [...call.db.rows('news')].sort((a, b) => String(b.date).localeCompare(String(a.date)));

/**
 * English fields are laid over the Indonesian ones, so an untranslated field keeps its Indonesian
 * text.
 */
const words = (item: Row, language: string): Row => (language === 'id' ? item : { ...item, ...item.en });

export const newsPage = forMembers((call) => {
  const { slug, sid = '', lang = 'id', token = '' } = call.query;
  // Each link must carry these on, or forMembers would refuse the next page.
  const keep = new URLSearchParams({ token, sid, lang }).toString();
  const store = call.db.find('store', sid);
  const item = byDate(call).find((entry) => entry.slug === slug);
  if (item) {
    const { title, text } = words(item, lang);
    return show(
      lang,
      title,
      `<p><a href="?${keep}">‹ ${lang === 'id' ? 'Semua berita' : 'All news'}</a></p><h1>${escapeHtml(title)}</h1><small>${item.date}</small>
      <article class="card">${String(text)
        .split('\n')
        .map((part) => `<p>${escapeHtml(part)}</p>`)
        .join('')}</article>`,
    );
  }
  const cards = byDate(call).map((entry) => {
    const { title, excerpt } = words(entry, lang);
    return `<a class="card row" href="?${keep}&slug=${entry.slug}"><img alt="" src="${String(entry.image).replace('service:/', '')}"><span><h2>${escapeHtml(title)}</h2><span class="muted">${escapeHtml(excerpt)}</span><br><small>${entry.date}</small></span></a>`;
  });
  const heading = lang === 'id' ? 'Yang baru di Zemtak' : 'New in Zemtak';
  return show(
    lang,
    heading,
    `<h1>${heading}</h1><span class="muted">${escapeHtml(store?.name)}</span>${cards.join('')}`,
  );
});
