import { StyleSheet, View } from 'react-native';
import { GET_LOOKBOOKS_ACTION, type LookBookRecord } from '@/actions/ServiceFacade';
import {
  Figures,
  ListScreen,
  ModalFilter,
  Row,
  useFilter,
  useMay,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT, SPACE } from '@/theme';
import { isOn } from '@/utils';

export function LookBooksSpecial() {
  const { modGlobal, modProduct } = language;
  const may = useMay('lookbookgroup');
  const filter = useFilter();
  const list = usePagedList(GET_LOOKBOOKS_ACTION, { query: { ...filter.sort, search: '' } });

  const open = ({ id }: LookBookRecord) =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'EDIT_LOOKBOOK_SPECIAL_SCREEN',
      params: { id },
    });
  const add = () =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'FORM_LOOKBOOK_SPECIAL_SCREEN',
    });

  return (
    <>
      <ListScreen
        hasBottomBar
        search
        list={list}
        filter={filter}
        count="modMobileStore.lookbook"
        empty={modGlobal.dataNotExist}
        emptySearch={modProduct.lookbookNotFoundSearch}
        emptyPicture={IMG_NO_PRODUCT}
        onAdd={may('store') ? add : undefined}
        addLabel="modProduct.addLookBook"
      >
        {(book) => (
          <Row
            title={book.name}
            image={book.photo_md ?? null}
            onPress={may('update') || may('show') ? () => open(book) : undefined}
          >
            <View style={styles.facts}>
              <Figures
                figures={[
                  { label: modGlobal.group, value: book.group_name || '-' },
                  { label: modGlobal.published, value: isOn(book.published) ? modGlobal.yes : modGlobal.no },
                ]}
              />
            </View>
          </Row>
        )}
      </ListScreen>
      <ModalFilter
        {...filter.sheet}
        SORT={[
          { value: 'name', name: modGlobal.name },
          { value: 'group_name', name: modGlobal.group },
          { value: 'published', name: modGlobal.publish },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({ facts: { marginTop: SPACE.s } });
