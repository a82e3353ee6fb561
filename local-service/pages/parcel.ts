/*
 * Renders two pages about a shipment: a printable label for an order, and a courier tracking page
 * whose map is a single fixed tile from the local tile path. Both are in Indonesian whatever the
 * call's language is.
 */
import { page } from '../engine/responses';
import type { Call, Row, ServiceResponse } from '../engine/types';
import { escapeHtml, show } from './frame';

/**
 * Goes to page directly instead of show, so the label has its own print style and none of the
 * shared one.
 */
export function labelPage(order: Row, market: string): ServiceResponse {
  // A line with quantity 2 starts with "2×". An order without products leaves the heading row
  // alone, but products itself must be an array.
  const lines = order.products
    .map(
      (line: Row) =>
        `<tr><td>${line.qty}×</td><td>${escapeHtml(line.name)}</td><td>${escapeHtml(line.sku)}</td></tr>`,
    )
    .join('');
  // Missing buyer details become empty lines, since escapeHtml turns null and undefined into empty
  // text.
  return page(`<!doctype html><html lang="id"><head><meta charset="utf-8"><title>${escapeHtml(order.invoice_num)}</title>
<style>body{font:14px/1.45 Arial,sans-serif;margin:16px;color:#111}.box{border:2px solid #111;padding:12px;max-width:560px}h1{font-size:20px;margin:0}.both{display:flex;gap:16px;margin:12px 0}.both>div{width:50%}table{width:100%;border-collapse:collapse}td,th{border-top:1px solid #bbb;padding:5px;text-align:left}small{color:#555}</style></head>
<body><div class="box"><h1>${escapeHtml(market)} · ${escapeHtml(order.shipping_agency)}</h1><small>${escapeHtml(order.invoice_num)}</small>
<div class="both" id="address_container_1"><div id="address_container_left_1"><div class="address"><b>Penerima</b><br>${escapeHtml(order.buyer_name)}<br>${escapeHtml(order.buyer_phone)}<br>${escapeHtml(order.address_full)}</div></div>
<div id="address_container_right_1"><div class="address"><b>Pengirim</b><br>${escapeHtml(order.shop_name)}</div></div></div>
<table class="products"><tr><th></th><th>Produk</th><th>SKU</th></tr>${lines}</table></div></body></html>`);
}

/** Stub of the courier tracking page. */
export const trackingPage = ({ query }: Call): ServiceResponse =>
  show(
    'id',
    'Lacak kurir',
    `<h1>Kurir dalam perjalanan</h1><p class="muted">${escapeHtml(query.driver)}</p><img class="card" alt="Peta" src="/tiles/15/26107/16962.png" style="width:100%">`,
  );
