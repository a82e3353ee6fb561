import {
  DELETE_NAVIGATION_ACTION,
  GET_TYPE_LINK_MOBILE_STORE_ACTION,
  STORE_NAVIGATION_ACTION,
  type AppLinkTarget,
  type AppLinkType,
  type MobileNavigationLink,
} from '@/actions/ServiceFacade';
import { Input, LookupField, readLink, useDraft, writeLink } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { ContentForm } from '../kit/ContentForm';
import type { OpeningProps } from '../kit/useOpening';
import { hasAppTarget, OUTSIDE, TARGETS } from './links';

/** An entry of the app's menu, and what it opens. */
export function ModalFormNavigation({ record, ...dialog }: OpeningProps<MobileNavigationLink>) {
  const { navigation, navigationTitle, navigationType, pasteLink, urlExternal } = language.modMobileStore;
  const draft = useDraft({
    title: record?.title ?? '',
    typeName: record?.link_type_name ?? '',
    ...readLink(record),
  });
  const { title, typeName, ...link } = draft.values;
  const { type, targets, url } = link;
  const target = hasAppTarget(type) ? { ...TARGETS[type], type, chosen: targets[type] } : undefined;
  const isComplete = title && type && (!target || target.chosen) && (type !== OUTSIDE || url);
  return (
    <ContentForm
      {...dialog}
      title={`${record ? language.edit : language.add} ${navigation.toLowerCase()}`}
      isChanged={draft.isChanged && Boolean(title || type)}
      onSave={
        isComplete ? () => STORE_NAVIGATION_ACTION({ title, ...writeLink(link) }, record?.id) : undefined
      }
      onDelete={record && (() => DELETE_NAVIGATION_ACTION(record.id))}
    >
      <Input title={navigationTitle} {...draft.text('title')} />
      <LookupField<AppLinkType>
        title={navigationType}
        value={type ? { id: type, value: typeName } : undefined}
        read={() => GET_TYPE_LINK_MOBILE_STORE_ACTION({ sort_column: 'link_type_name', sort_type: 'asc' })}
        textOf={({ link_type_name }) => link_type_name}
        onChange={({ id, value }) => draft.set({ type: id, typeName: value })}
      />
      {target && (
        <LookupField<AppLinkTarget>
          key={target.type}
          title={textOf(target.title)}
          placeholder={textOf(target.placeholder)}
          value={target.chosen && { id: target.chosen.id, value: target.chosen.name }}
          read={() => target.read(target.query)}
          textOf={(row) => row.name ?? row.title ?? ''}
          onChange={({ id, value }) =>
            draft.set({ targets: { ...targets, [target.type]: { id, name: value } } })
          }
        />
      )}
      {type === OUTSIDE && (
        <Input
          multiline
          title={urlExternal}
          placeholder={pasteLink}
          keyboardType="url"
          value={url}
          onChangeText={(text) => draft.set({ url: text })}
        />
      )}
    </ContentForm>
  );
}
