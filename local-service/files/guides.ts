import { escapeXml } from './pictures';

/** The screenshots in the setup guides. `ratio` is height divided by width. */
const PAGES: Record<string, [heading: string, button: string, ratio: number]> = {
  twilio_signup2: ['Create your account', 'Sign up', 1],
  twilio_smsveri: ['Verify your phone number', 'Verify', 0.5],
  twilio_consoledash2: ['Account info', 'Copy', 0.5],
  twilio_searchnumber2: ['Buy a number', 'Search', 0.5],
  twilio_fromnumber2: ['Active numbers', 'Copy', 0.52],
  twilio_permission: ['Messaging geo permissions', 'Save', 0.7],
  help_facebook_app_register: ['Register as a developer', 'Next', 0.58],
  help_facebook_app_add: ['My apps', 'Add a New App', 0.56],
  help_facebook_app_name: ['Create a new app ID', 'Next', 0.56],
  help_facebook_app_category: ['Choose a category', 'Create App ID', 0.4],
  help_facebook_app_skip: ['Quick start', 'Skip Quick Start', 0.57],
  help_facebook_app_add_platform: ['Settings', 'Add Platform', 0.46],
  help_facebook_app_website: ['Website', 'Save Changes', 0.68],
  help_facebook_app_id: ['App ID', 'Show', 0.33],
  help_facebook_pixel_page: ['Business tools', 'Pixels', 0.58],
  help_facebook_pixel_create: ['Create a pixel', 'Create', 0.75],
  help_facebook_pixel_setup: ['Your pixel is ready', 'Set Up the Pixel Now', 0.73],
  help_facebook_pixel_email: ['Install your pixel', 'Email Instructions', 0.57],
  help_facebook_pixel_copy: ['Pixel ID', 'Copy', 0.34],
  help_fb_page: ['Your page', 'Publish', 0.58],
  help_fb_page_add: ['Add page tab', 'Add Page Tab', 0.58],
  help_fb_page_view: ['Shop', 'View', 0.58],
  help_google_analytics_code: ['Tracking code', 'Copy', 0.5],
  help_zopim_signup: ['Start your free trial', 'Sign up', 0.6],
  help_zopim_code: ['Widget', 'Copy script', 0.55],
};

const FONT = 'font-family="Nunito, Helvetica, Arial, sans-serif" font-weight="700"';

/** A mock screenshot of a third-party page: a window with some fields and one button. */
export function guidePicture(name: string) {
  // An unknown name still gives a picture, with general texts and half the width as height. The
  // name itself is not drawn.
  const [heading, button, ratio] = PAGES[name] ?? ['Console', 'Next', 0.5];
  const height = 800 * ratio;
  // The 200 units cover the window bar, the heading and the button, and each field takes 64. Ratio
  // 0.5 gives height 400 and 3 fields. The last field then ends at least 20 units above the
  // button's outline.
  const fields = Math.max(0, Math.floor((height - 200) / 64));
  const lights = ['#f22f46', '#ffb020', '#36d576'].map(
    (color, index) => `<circle cx="${28 + index * 24}" cy="22" r="7" fill="${color}"/>`,
  );
  const rows = Array.from({ length: fields }, (_, index) => {
    const y = 128 + index * 64;
    // Varies the bar lengths without randomness: 120, 173, 226, then 139. The longest possible is
    // 259, which fits even the narrower fields.
    const words = 120 + ((index * 53) % 140);
    return `<rect x="60" y="${y}" width="${index % 2 ? 420 : 560}" height="44" rx="6" fill="#fff" stroke="#cacdd8" stroke-width="2"/><rect x="78" y="${y + 17}" width="${words}" height="10" rx="5" fill="#8891aa"/>`;
  });
  // Allows 12 units per letter plus 48 for padding, so "Copy" gives a width of 96.
  const width = 48 + button.length * 12;
  const y = height - 64;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 ${height}" width="800" height="${height}"><rect width="800" height="${height}" fill="#f4f6fa"/><rect width="800" height="44" fill="#1f2d45"/>${lights.join('')}<rect x="120" y="10" width="520" height="24" rx="12" fill="#fff" opacity=".16"/><text x="60" y="100" ${FONT} font-size="28" fill="#121c2d">${escapeXml(heading)}</text>${rows.join('')}<rect x="60" y="${y}" width="${width}" height="42" rx="6" fill="#0078ce"/><text x="${60 + width / 2}" y="${y + 28}" ${FONT} font-size="20" fill="#fff" text-anchor="middle">${escapeXml(button)}</text><rect x="52" y="${y - 8}" width="${width + 16}" height="58" rx="12" fill="none" stroke="#ff931d" stroke-width="4"/></svg>`;
}
