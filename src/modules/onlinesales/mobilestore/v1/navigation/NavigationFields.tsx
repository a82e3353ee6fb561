import type { SavedLink } from '@/actions/ServiceFacade';
import {
  Input,
  LinkFields,
  readLink,
  writeLink,
  type Draft,
  type Link,
  type LinkType,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';

type NavigationValues = { title: string; link: Link };

export const navigationValues = (entry: SavedLink & { title?: string } = {}): NavigationValues => ({
  title: entry.title ?? '',
  link: readLink(entry),
});

export const navigationBody = ({ title, link }: NavigationValues) => ({ ...writeLink(link), title });

type Props = { draft: Draft<NavigationValues>; types: LoadedRecord<LinkType[]>; disabled?: boolean };

/** The title defaults to the link target's name until it is edited. */
export const NavigationFields = ({ draft, types, disabled }: Props) => (
  <>
    <LinkFields
      isApp
      types={types}
      link={draft.values.link}
      onChange={(link) => draft.set({ link })}
      onType={({ value }) => draft.set({ title: value })}
      disabled={disabled}
    />
    <Input title={language.modSite.linkTitle} disabled={disabled} {...draft.text('title')} />
  </>
);
