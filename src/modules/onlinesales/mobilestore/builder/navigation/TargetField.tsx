import { useState } from 'react';
import { GET_WEB_PAGE_MOBILE_STORE_ACTION, type AppLinkTarget } from '@/actions/ServiceFacade';
import {
  InputList,
  Notice,
  Row,
  RowsField,
  SearchSheet,
  usePagedList,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { img_empty_other } from '../kit/looks';
import type { Target } from './links';

type Chosen = { id: Id; name: string };
type Props = { chosen?: Chosen; onChoose: (chosen?: Chosen) => void };
type List = Pick<Target, 'title' | 'placeholder'> & { rows: LoadedRecord<AppLinkTarget[]> };

/** The category, collection, tag or page that an entry opens. */
export const TargetField = ({ list, ...props }: Props & { list?: List }) =>
  list ? <ListField {...list} {...props} /> : <PageField {...props} />;

function PageField({ chosen, onChoose }: Props) {
  const { emptyList, selectWebPage, webNotFound, webPage } = language.modMobileStore;
  const [isPicking, setPicking] = useState(false);
  const list = usePagedList(GET_WEB_PAGE_MOBILE_STORE_ACTION);
  const hasNoPages = list.phase === 'ready' && list.items.length === 0 && !list.search;
  function pick({ id, title }: AppLinkTarget) {
    setPicking(false);
    onChoose(sameId(id, chosen?.id) ? undefined : { id, name: title ?? '' });
  }
  if (hasNoPages && !chosen && !isPicking) return <Notice text={emptyList} />;
  return (
    <>
      <InputList
        title={webPage}
        placeholder={selectWebPage}
        value={chosen ? { id: chosen.id, value: chosen.name } : null}
        onPress={() => setPicking(true)}
      />
      <SearchSheet
        isVisible={isPicking}
        onClose={() => setPicking(false)}
        data={list.items}
        empty={webNotFound}
        loading={list.phase === 'loading'}
        failed={list.phase === 'failed'}
        onRetry={list.retry}
        loadmore={list.more === 'loading'}
        onLoadMore={list.loadMore}
        searched={list.search}
        onSearch={(_submitted, text) => list.setSearch(text)}
      >
        {(page) => (
          <Row
            title={page.title || '-'}
            image={page.photo_xs || img_empty_other}
            isSelected={sameId(page.id, chosen?.id)}
            onPress={() => pick(page)}
          />
        )}
      </SearchSheet>
    </>
  );
}

function ListField({ title, placeholder, rows, chosen, onChoose }: Props & List) {
  if (rows.data?.length === 0 && !chosen) return <Notice text={language.modMobileStore.emptyList} />;
  return (
    <RowsField
      title={textOf(title)}
      placeholder={textOf(placeholder)}
      rows={rows}
      value={chosen && { id: chosen.id, value: chosen.name }}
      textOf={(row) => row.name ?? ''}
      onChange={({ id, value }) => onChoose(sameId(id, chosen?.id) ? undefined : { id, name: value })}
    />
  );
}
