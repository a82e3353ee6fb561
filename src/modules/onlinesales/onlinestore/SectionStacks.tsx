import { MenuStack, useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import { ARTICLES, DOMAIN, SITES, THIRD_PARTY, type WebsiteSection } from './sections';

function Sections({ sections }: { sections: readonly WebsiteSection[] }) {
  const can = useRights();
  return (
    <MenuStack
      screens={sections.map((section) => ({
        ...section,
        shown: can({ permission: { module: section.module, feature: 'index' } }),
      }))}
    />
  );
}

export const ArticlesStack = () => <Sections sections={ARTICLES} />;
export const ThirdPartyStack = () => <Sections sections={THIRD_PARTY} />;

/** The staff role sees the domain screen at most, without the menu. */
export function SitesStack() {
  const can = useRights();
  if (can({ blocked_roles: [ROLES.ST.id] })) return <Sections sections={SITES} />;
  const Domain = DOMAIN.screen;
  const mayDomain = can({ permission: { module: DOMAIN.module, feature: 'index' } });
  return mayDomain ? <Domain /> : <Sections sections={[]} />;
}
