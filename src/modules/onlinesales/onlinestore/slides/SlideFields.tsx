import { GET_SITE_ACTION, UPDATE_SITE_SLIDE_ACTION, type SiteSlide } from '@/actions/ServiceFacade';
import {
  Input,
  LinkFields,
  readLink,
  SITE_LINK_TYPES,
  SwitchLabel,
  writeLink,
  type Draft,
  type Link,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readPart } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { isOn, sameId } from '@/utils';

type SlideValues = { title: string; description: string; hasLink: boolean; link: Link };

export const slideValues = (slide?: SiteSlide): SlideValues => ({
  title: slide?.title ?? '',
  description: slide?.description ?? '',
  hasLink: !slide || isOn(slide.has_link),
  link: readLink(slide),
});

export const isSlideComplete = ({ title, hasLink, link }: SlideValues) =>
  title !== '' && (!hasLink || Boolean(link.type));

const slideBody = ({ title, description, hasLink, link }: SlideValues) => ({
  // Keep the link target even while the link is switched off.
  ...writeLink(link),
  title,
  description,
  has_link: hasLink ? (1 as const) : (0 as const),
  link_type_id: hasLink ? link.type : null,
});

export const saveSlide = update(UPDATE_SITE_SLIDE_ACTION, {
  read: (id: Id) =>
    readPart(GET_SITE_ACTION(), ({ slides }) => slides?.find((slide) => sameId(slide.id, id))),
  values: slideValues,
  body: slideBody,
});

export const SlideFields = ({ draft }: { draft: Draft<SlideValues> }) => (
  <>
    <Input title={language.title} {...draft.text('title')} />
    <Input title={language.description} {...draft.text('description')} />
    <SwitchLabel
      label="Banner dengan link"
      value={draft.values.hasLink}
      onSwitch={(hasLink) => draft.set({ hasLink })}
    />
    {draft.values.hasLink && (
      <LinkFields
        types={SITE_LINK_TYPES()}
        link={draft.values.link}
        onChange={(link) => draft.set({ link })}
      />
    )}
  </>
);
