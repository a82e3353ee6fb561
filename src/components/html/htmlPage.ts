import { language } from '@/languages';

const post = (text: string) => `window.ReactNativeWebView.postMessage(${text})`;

/** Texts of others may look as they like, but nothing in them runs: only the script that bears the mark does. */
function page(content: string, style: string, script: string) {
  const mark = Math.random().toString(36).slice(2);
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src * data:; style-src 'unsafe-inline'; script-src 'nonce-${mark}'">
<style>
  body { margin: 0; font: 15px/1.5 Nunito, system-ui, sans-serif; color: #272727; overflow-wrap: anywhere; }
  img { max-width: 100%; }
  ${style}
</style>
<script nonce="${mark}">addEventListener('DOMContentLoaded', () => {${script}
});</script>
</head>
<body>
${content}
</body>
</html>`;
}

/** A text to read; the page says "end" once its end has been in sight. */
export const readingPage = (html: string) =>
  page(
    `<main>${html}</main>`,
    'main { padding: 4px 16px 16px; }',
    `
const look = () => {
  const all = document.documentElement;
  if (window.innerHeight + window.scrollY >= all.scrollHeight - 24) ${post("'end'")};
};
addEventListener('scroll', look);
addEventListener('load', look);`,
  );

const TOOLS = [
  ['formatBlock', 'h3', 'title'],
  ['formatBlock', 'h5', 'subtitle'],
  ['formatBlock', 'p', 'regular'],
  ['bold', '', '<b>B</b>'],
  ['italic', '', '<i>I</i>'],
  ['underline', '', '<u>U</u>'],
  ['insertUnorderedList', '', '&bull;&thinsp;&mdash;'],
  ['insertOrderedList', '', '1.&thinsp;&mdash;'],
] as const;

const labelOf = (label: string) =>
  label === 'title' || label === 'subtitle' || label === 'regular' ? language.modGlobal[label] : label;

const tools = () =>
  TOOLS.map(
    ([command, value, label]) =>
      `<button type="button" data-command="${command}" data-value="${value}" title="${command === 'formatBlock' ? '' : language.writing[command]}">${labelOf(label)}</button>`,
  ).join('');

/** A text to write, with its tools; the page posts the whole text at each change. */
export const writingPage = (html: string, isLocked: boolean) =>
  page(
    `${isLocked ? '' : `<nav>${tools()}</nav>`}<main ${isLocked ? '' : 'contenteditable'}>${html}</main>`,
    `
  nav { position: sticky; top: 0; display: flex; flex-wrap: wrap; gap: 4px; padding: 6px; background: #f5f5f5; }
  button { min-width: 36px; height: 36px; padding: 0 10px; border: 0; border-radius: 5px; background: none; font: inherit; }
  button[aria-pressed='true'] { background: #0078ce1f; color: #0078ce; }
  main { min-height: 240px; padding: 12px; outline: none; }`,
    `
const text = document.querySelector('main');
const tools = [...document.querySelectorAll('button')];
const mark = () => tools.forEach((tool) => {
  const { command, value } = tool.dataset;
  const isOn = value ? document.queryCommandValue(command) === value : document.queryCommandState(command);
  tool.setAttribute('aria-pressed', isOn);
});
document.execCommand('defaultParagraphSeparator', false, 'p');
tools.forEach((tool) => {
  // The text keeps its focus, and with it what is selected.
  tool.addEventListener('mousedown', (event) => event.preventDefault());
  tool.addEventListener('click', () => {
    text.focus();
    document.execCommand(tool.dataset.command, false, tool.dataset.value || null);
    mark();
  });
});
document.addEventListener('selectionchange', mark);
text.addEventListener('input', () => ${post('text.innerHTML')});`,
  );
