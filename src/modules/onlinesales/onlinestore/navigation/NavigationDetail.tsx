import {
  DELETE_SITE_NAVIGATION_ACTION,
  GET_SITE_MENU_ENTRY_ACTION,
  UPDATE_SITE_NAVIGATION_ACTION,
  type SiteMenuEntry,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  EmptyOrError,
  FormScreen,
  Input,
  LinkFields,
  readLink,
  useDraft,
  useParams,
  useRecord,
  writeLink,
} from '@/components/SharedComponents';
import { language } from '@/languages';

/** A menu entry's title and target are editable, its link type is not. */
export function NavigationDetail() {
  const entry = useParams('ONLINE_STORE_NAVIGATOR', 'DETAIL_SITE_NAVIGATION_SCREEN');
  const { id, types, reload } = entry;
  const record = useRecord<SiteMenuEntry>(() => GET_SITE_MENU_ENTRY_ACTION(id), { key: id });
  const { position, title, ...link } = record.data ?? entry;
  const draft = useDraft({ title, link: readLink(link) });
  const save = () =>
    UPDATE_SITE_NAVIGATION_ACTION(
      { ...writeLink(draft.values.link), position, title: draft.values.title },
      id,
    );
  return (
    <FormScreen
      record={record.phase === 'failed' ? undefined : record}
      reload={reload}
      onSave={record.data ? save : undefined}
    >
      {record.data ? (
        <>
          <LinkFields
            isTypeFixed
            types={types}
            link={draft.values.link}
            onChange={(changed) => draft.set({ link: changed })}
          />
          <Input title={language.linkTitle} {...draft.text('title')} />
        </>
      ) : (
        <EmptyOrError text={language.loadFailed} onRetry={() => void record.reload()} />
      )}
      <DeleteRecord reload={reload} onDelete={() => DELETE_SITE_NAVIGATION_ACTION(id)} />
    </FormScreen>
  );
}
