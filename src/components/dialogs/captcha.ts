import { language } from '@/languages';
import { config } from '@/services/config';

const plain = (text: string) => text.replace(/[<>&"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

const scriptAddress = (query: string) =>
  plain(`${config.settings.captchaHost || 'https://www.google.com'}/recaptcha/api.js?${query}`);

const post = (text: string) => `window.ReactNativeWebView.postMessage(${text})`;

const page = (script: string, own: string, body: string) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta http-equiv="X-UA-Compatible" content="IE=edge">
<meta name="viewport" content="width=device-width, initial-scale=1">
<script src="${script}"></script>
<script>${own}</script>
</head>
${body}
</html>`;

/** The checkbox captcha page. Posts the token, or "cancel", "expired" or "error". */
export const captchaPage = (siteKey: string, languageCode: string, screenHeight: number) =>
  page(
    scriptAddress(`explicit&hl=${encodeURIComponent(languageCode)}`),
    `
const hide = () => { document.getElementById('captcha').style.display = 'none'; };
function onloadCallback() {}
function onDataCallback(token) { ${post('token')}; setTimeout(hide, 1500); }
function onCancel() { ${post("'cancel'")}; hide(); }
function onDataExpiredCallback() { ${post("'expired'")}; }
function onDataErrorCallback() { ${post("'error'")}; }`,
    `<body style="margin:0;height:100vh;display:flex;justify-content:center;background:transparent">
<div id="captcha" style="display:flex;flex-direction:column;align-items:center;height:max-content;margin-top:${Math.round(0.33 * screenHeight)}px">
<div class="g-recaptcha" style="display:inline-block;background:transparent" data-sitekey="${plain(siteKey)}"
 data-callback="onDataCallback" data-expired-callback="onDataExpiredCallback" data-error-callback="onDataErrorCallback"></div>
<button onclick="onCancel()" style="margin-top:24px;padding:8px 24px;border:0;border-radius:5px;outline:none;background:#c60710;color:#fff;font:bold 14px sans-serif">${plain(language.cancel)}</button>
</div>
</body>`,
  );

/** The invisible captcha page; call `executeCaptcha()` in it to start the check. */
export const invisibleCaptchaPage = (siteKey: string) =>
  page(
    scriptAddress(`render=${encodeURIComponent(siteKey)}`),
    `
function executeCaptcha() {
  grecaptcha.ready(() => {
    grecaptcha.execute(${JSON.stringify(siteKey).replaceAll('<', '\\u003c')}, { action: 'submit' })
      .then((token) => ${post('token')}, (error) => ${post("'error: ' + error.message")});
  });
}`,
    '<body><h1>Invisible reCAPTCHA v3</h1></body>',
  );

/** The token in a page's message; undefined if the check was cancelled, expired or failed. */
export const tokenOf = (message: string) =>
  message && !/^(cancel|expired|error|error: .*)$/s.test(message) ? message : undefined;
