import {
  DELETE_NAVIGATION_ACTION,
  GET_TYPE_LINK_MOBILE_STORE_ACTION,
  STORE_NAVIGATION_ACTION,
  type AppLinkTarget,
  type AppLinkType,
  type MobileNavigationLink,
} from '@/actions/ServiceFacade';
import {
  Input,
  LookupField,
  EXTERNAL_LINK,
  readLink,
  useDraft,
  useRecord,
  writeLink,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { ContentForm } from '../kit/ContentForm';
import type { OpeningProps } from '../kit/useRecordDialog';
import { hasAppTarget, MENU_LINK_TARGETS } from './links';
import { TargetField } from './TargetField';

export function ModalFormNavigation({ record, ...dialog }: OpeningProps<MobileNavigationLink>) {
  const { navigation, navigationTitle, navigationType, pasteLink, urlExternal } = language.modMobileStore;
  const draft = useDraft({
    title: record?.title ?? '',
    typeName: record?.link_type_name ?? '',
    ...readLink(record),
  });
  const { title, typeName, ...link } = draft.values;
  const { type, targets, url } = link;
  const list = hasAppTarget(type) && type !== 'PAG' ? MENU_LINK_TARGETS[type] : undefined;
  const rows = useRecord<AppLinkTarget[]>(() => list!.read(list!.query), {
    key: type,
    enabled: list !== undefined,
  });
  const target = hasAppTarget(type) ? targets[type] : undefined;
  const hasLink =
    type === EXTERNAL_LINK
      ? url
      : !hasAppTarget(type) || target || (list && rows.data && rows.data.length > 0);

  function save() {
    // An entry without a chosen target has an empty id.
    const chosen = list && !target ? { ...targets, [type!]: { id: '', name: '' } } : targets;
    return STORE_NAVIGATION_ACTION({ title, ...writeLink({ ...link, targets: chosen }) }, record?.id);
  }

  return (
    <ContentForm
      {...dialog}
      title={`${record ? language.edit : language.add} ${navigation.toLowerCase()}`}
      isChanged={draft.isChanged && Boolean(title || type)}
      onSave={title && type && hasLink ? save : undefined}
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
      {hasAppTarget(type) && (
        <TargetField
          key={type}
          list={list && { ...list, rows }}
          chosen={target}
          onChoose={(chosen) => draft.set({ targets: { ...targets, [type]: chosen } })}
        />
      )}
      {type === EXTERNAL_LINK && (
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
