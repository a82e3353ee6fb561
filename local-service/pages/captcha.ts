/*
 * Serves a browser script that takes the place of grecaptcha. It draws a checkbox into every
 * .g-recaptcha element once the document is loaded, or into the box given to render, and hands a
 * random token to the callback when the checkbox changes. Boxes that already have content are
 * skipped at the start, so one drawn earlier by render isn't drawn over.
 */
import type { ServiceResponse } from '../engine/types';

/** Stub of the captcha provider's script: the same API, with a checkbox that always passes. */
const SCRIPT = `(() => {
  const call = (name, value) => window[name] && window[name](value);
  const token = () => 'captcha-' + Math.random().toString(36).slice(2);
  const draw = (box, options) => {
    const english = !/hl=id/.test((document.currentScript || {}).src || document.querySelector('script[src*="recaptcha"]').src);
    box.innerHTML = '<label style="display:flex;gap:12px;align-items:center;width:300px;height:76px;padding:0 16px;border:1px solid #d3d3d3;border-radius:4px;background:#f9f9f9;font:15px sans-serif;color:#222;cursor:pointer"><input type="checkbox" style="width:26px;height:26px"><span></span></label>';
    box.querySelector('span').textContent = english ? "I'm not a robot" : 'Saya bukan robot';
    box.querySelector('input').onchange = () => options.callback(token());
  };
  const start = () => document.querySelectorAll('.g-recaptcha').forEach((box) =>
    box.firstChild || draw(box, { callback: (value) => call(box.dataset.callback, value) }));
  window.grecaptcha = { ready: (run) => run(), execute: async () => token(), render: (box, options) => draw(typeof box === 'string' ? document.getElementById(box) : box, options), reset() {} };
  if (document.readyState === 'loading') addEventListener('DOMContentLoaded', start); else start();
})();`;

/**
 * The request plays no part here: the browser code reads the language from hl in its own script
 * address.
 */
export const captchaScript = (): ServiceResponse => ({
  status: 200,
  bytes: SCRIPT,
  contentType: 'text/javascript; charset=utf-8',
});
