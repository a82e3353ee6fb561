import type { LinkTarget, SavedLink } from '@/actions/website';
import { textOf, type TextKey } from '@/languages';
import type { Id } from '@/state/records';

export type LinkType = { id: string; value: string };

/** The request field for each link type's target. Other types have no target. */
const FIELDS = {
  PGR: 'product_group_id',
  PCL: 'collection_id',
  PRD: 'product_id',
  PAG: 'page_id',
  ATT: 'article_tag_id',
} as const satisfies Record<string, keyof LinkTarget>;

export type TargetType = keyof typeof FIELDS;
/** The link type of an external URL. */
export const EXTERNAL_LINK = 'EXL';

export const hasTarget = (type?: string | null): type is TargetType => Boolean(type && type in FIELDS);

/** A link being edited. Each type remembers its target, but only the selected type's is sent. */
export type Link = {
  type?: string;
  targets: { [Type in TargetType]?: { id: Id; name: string } };
  url: string;
};

export function readLink(saved: SavedLink = {}): Link {
  const { link_type_id: type, link_id: id, link_name: name, link_url } = saved;
  return {
    type: type ?? undefined,
    targets: hasTarget(type) && id ? { [type]: { id, name: name ?? '' } } : {},
    // Some records store the URL in `link_name`.
    url: type === EXTERNAL_LINK ? link_url || name || '' : '',
  };
}

/** The link's fields in a request body. */
export function writeLink({ type, targets, url }: Link): LinkTarget {
  const link = { link_type_id: type };
  if (type === EXTERNAL_LINK) return { ...link, link_url: url };
  const target = hasTarget(type) && targets[type];
  return target ? { ...link, [FIELDS[type as TargetType]]: target.id } : link;
}

const LABELS = {
  HOM: 'home',
  CTL: 'allCategory',
  PGR: 'productCategory',
  PCL: 'productCollection',
  FEA: 'featured',
  NRL: 'latestRelease',
  POP: 'popular',
  PRO: 'preOrder',
  SAL: 'sale',
  PRD: 'product',
  PCB: 'productPackage',
  PAG: 'webPage',
  ART: 'allArticle',
  ATT: 'articleByTag',
  TES: 'testi',
  FAQ: 'faq',
  LBK: 'lookBook',
  TOU: 'tou',
  PPO: 'privacyPolicy',
  RFP: 'refundPolicy',
  EXL: 'linkExternal',
} satisfies Record<string, TextKey>;

/** All link types of the web shop. */
export const SITE_LINK_TYPES = (): LinkType[] =>
  Object.entries(LABELS).map(([id, label]) => ({ id, value: textOf(label) }));

const NOT_IN_FOOTER = ['HOM', 'CTL', 'PGR', 'SAL', 'PRD', 'PCB'];

/** The footer omits the types that are in the main menu anyway. */
export const SITE_FOOTER_LINK_TYPES = () => SITE_LINK_TYPES().filter(({ id }) => !NOT_IN_FOOTER.includes(id));
