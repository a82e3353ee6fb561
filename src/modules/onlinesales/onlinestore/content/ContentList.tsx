import { StyleSheet, Text } from 'react-native';
import { GET_ARTICLES_ACTION, GET_PAGES_ACTION, type PageRecord } from '@/actions/ServiceFacade';
import { ListScreen, Row, usePagedList } from '@/components/SharedComponents';
import { language, type TextKey } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT, ORANGE, TextStyles } from '@/theme';
import { formatWithLocale, isOn } from '@/utils';

const NEWEST_FIRST = { sort_column: 'id', sort_type: 'desc', search: '' };

type Props<Content> = {
  read: Parameters<typeof usePagedList<Content>>[0];
  onOpen: (content: Content) => void;
  onAdd: () => void;
  addLabel: TextKey;
};

function ContentList<Content extends PageRecord>({ read, onOpen, onAdd, addLabel }: Props<Content>) {
  const list = usePagedList(read, { query: NEWEST_FIRST });
  return (
    <ListScreen
      list={list}
      search
      hasBottomBar
      count="page"
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={onAdd}
      addLabel={addLabel}
    >
      {(content) => (
        <Row image={content.photo_md || null} onPress={() => onOpen(content)}>
          <Texts content={content} />
        </Row>
      )}
    </ListScreen>
  );
}

function Texts({ content: { title, published, created_time } }: { content: PageRecord }) {
  const isPublished = isOn(published);
  const day = created_time ? formatWithLocale(created_time.split(' ')[0], 'eeee, dd MMM yyyy') : '-';
  return (
    <>
      <Text numberOfLines={2} style={TextStyles.semiBold}>
        {!isPublished && <Text style={styles.draft}>Draft </Text>}
        {title || '-'}
      </Text>
      {isPublished ? (
        <Text style={TextStyles.regularSmallGreen}>{language.published}</Text>
      ) : (
        <Text style={TextStyles.regularSmallGreyDark}>{`${language.createdAt} ${day}`}</Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({ draft: { color: ORANGE, fontStyle: 'italic' } });

export const PageList = () => (
  <ContentList
    read={GET_PAGES_ACTION}
    onOpen={(page) =>
      NavigationService.navigate('ONLINE_STORE_NAVIGATOR', { screen: 'DETAIL_PAGE_SCREEN', params: page })
    }
    onAdd={() => NavigationService.navigate('ONLINE_STORE_NAVIGATOR', { screen: 'FORM_PAGE_SCREEN' })}
    addLabel="addPage"
  />
);

export const ArticleList = () => (
  <ContentList
    read={GET_ARTICLES_ACTION}
    onOpen={(article) =>
      NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
        screen: 'DETAIL_ARTICLE_SCREEN',
        params: article,
      })
    }
    onAdd={() => NavigationService.navigate('ONLINE_STORE_NAVIGATOR', { screen: 'FORM_ARTICLE_SCREEN' })}
    addLabel="addArticle"
  />
);
