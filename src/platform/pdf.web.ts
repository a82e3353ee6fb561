const PRINTING = `<script>addEventListener('load', () => setTimeout(print))</script>`;

/** Opens the print dialog, from which the user can save a PDF. */
export async function saveAsPdf(html: string, name: string) {
  const page = document.createElement('iframe');
  // The HTML is untrusted: its scripts run, but can't reach the app.
  page.setAttribute('sandbox', 'allow-scripts allow-modals');
  page.title = name;
  page.srcdoc = html + PRINTING;
  Object.assign(page.style, { position: 'fixed', width: '800px', height: '0', border: '0', left: '-9999px' });
  document.body.append(page);
  setTimeout(() => page.remove(), 60_000);
  return false;
}
