import type { LinkTarget, SavedLink } from '@/actions/website';
import { textOf, type TextKey } from '@/languages';
import type { Id } from '@/state/records';

/** A kind of link, with the text that a list shows. */
export type LinkType = { id: string; value: string };

/** The fields that name a target, by the kind of link. The other kinds say it all themselves. */
const FIELDS = {
  PGR: 'product_group_id',
  PCL: 'collection_id',
  PRD: 'product_id',
  PAG: 'page_id',
  ATT: 'article_tag_id',
} as const satisfies Record<string, keyof LinkTarget>;

export type TargetType = keyof typeof FIELDS;
/** An address outside the shop. */
export const EXTERNAL_LINK = 'EXL';

export const hasTarget = (type?: string | null): type is TargetType => Boolean(type && type in FIELDS);

/** What a record opens, while it is edited: each kind keeps what was picked for it, and only the chosen one counts. */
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
    // Some records keep the address as the name of the target.
    url: type === EXTERNAL_LINK ? link_url || name || '' : '',
  };
}

/** The part of a request that says where a record leads. */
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

/** Everything that the web shop can open. */
export const SITE_LINK_TYPES = (): LinkType[] =>
  Object.entries(LABELS).map(([id, label]) => ({ id, value: textOf(label) }));

const NOT_IN_FOOTER = ['HOM', 'CTL', 'PGR', 'SAL', 'PRD', 'PCB'];

/** The foot of its pages leads to nothing that stands in the main menu anyway. */
export const SITE_FOOTER_LINK_TYPES = () => SITE_LINK_TYPES().filter(({ id }) => !NOT_IN_FOOTER.includes(id));
