import {
  DELETE_NAVIGATION_ACTION,
  GET_TYPE_LINK_MOBILE_STORE_ACTION,
  STORE_NAVIGATION_ACTION,
  type AppLinkType,
  type MobileNavigationLink,
} from '@/actions/ServiceFacade';
import {
  Input,
  LookupField,
  EXTERNAL_LINK,
  readLink,
  useDraft,
  writeLink,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { ContentForm } from '../kit/ContentForm';
import type { OpeningProps } from '../kit/useRecordDialog';
import { hasAppTarget } from './links';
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
  const isComplete =
    title && type && (!hasAppTarget(type) || targets[type]) && (type !== EXTERNAL_LINK || url);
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
      {hasAppTarget(type) && (
        <TargetField
          key={type}
          type={type}
          chosen={targets[type]}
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
