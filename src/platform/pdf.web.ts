const PRINTING = `<script>addEventListener('load', () => setTimeout(print))</script>`;

/** A browser saves pages as PDF from its print dialog, where the user decides. */
export async function saveAsPdf(html: string, name: string) {
  const page = document.createElement('iframe');
  // The page comes from outside: it runs, but reaches nothing of the app.
  page.setAttribute('sandbox', 'allow-scripts allow-modals');
  page.title = name;
  page.srcdoc = html + PRINTING;
  Object.assign(page.style, { position: 'fixed', width: '800px', height: '0', border: '0', left: '-9999px' });
  document.body.append(page);
  setTimeout(() => page.remove(), 60_000);
  return false;
}
