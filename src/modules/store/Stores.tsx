import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { GET_STORES_ACTION } from '@/actions/ServiceFacade';
import {
  Foot,
  FootButton,
  ListScreen,
  ModalViewStore,
  Row,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { StoreRecord } from '@/state/records';
import { TextStyles, WHITE } from '@/theme';

const NEWS_AFTER = 1200;

export function Stores() {
  const list = usePagedList(GET_STORES_ACTION, { keepTotal: true });
  const [tapped, setTapped] = useState<StoreRecord>();
  const [isCardOpen, setCardOpen] = useState(false);

  function closeCard(hasSwitched?: boolean) {
    setCardOpen(false);
    if (!hasSwitched) return;
    setTimeout(
      () => NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: 'NEWS_SCREEN' }),
      NEWS_AFTER,
    );
  }

  return (
    <>
      <ListScreen
        list={list}
        search
        empty={language.empty_list_store}
        emptySearch={`${language.cannot_found_store}!`}
        top={
          <Text role="heading" style={[TextStyles.bold2, styles.title]}>
            {language.your_stores} {list.total > 0 && `(${list.total})`}
          </Text>
        }
        foot={
          <Foot>
            <FootButton
              title={language.addStore}
              iconBefore={{ name: 'plus', color: WHITE }}
              onPress={() =>
                NavigationService.navigate('STORE_NAVIGATOR', {
                  screen: 'ADD_STORE_SCREEN',
                  params: { addStore: true },
                })
              }
            />
          </Foot>
        }
      >
        {(store) => (
          <Row
            title={store.name}
            subtitle={store.url_id}
            image={store.logo ?? null}
            onPress={() => {
              setTapped(store);
              setCardOpen(true);
            }}
          />
        )}
      </ListScreen>
      <ModalViewStore isVisible={isCardOpen} store={tapped} onClose={closeCard} />
    </>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 12 } });
