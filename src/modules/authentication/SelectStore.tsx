import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enterStore, GET_STORES_ACTION } from '@/actions/ServiceFacade';
import {
  ButtonSheet,
  FocusedStatusBar,
  ImageFallback,
  ListScreen,
  Row,
  useSingleFlight,
  usePagedList,
  useParams,
  useScreen,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles, WHITE } from '@/theme';

export function SelectStore() {
  const tokens = useParams('AUTHENTICATION_NAVIGATOR', 'SELECT_STORE_SCREEN');
  const list = usePagedList(GET_STORES_ACTION);
  const [picked, setPicked] = useState<string>();
  const { top } = useSafeAreaInsets();
  const { sideMargin } = useScreen();
  const [enter, isEntering] = useSingleFlight(enterStore);
  const { navigate } = useStack('AUTHENTICATION_NAVIGATOR');
  const shown = list.phase === 'ready' ? list.items : [];
  const chosen = shown.find(({ url_id }) => url_id === picked) ?? shown[0];
  const hasNone = list.phase === 'ready' && !list.items.length && !list.search;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <FocusedStatusBar style="dark" />
      <Text role="heading" style={[TextStyles.bold3, styles.title, { marginHorizontal: sideMargin }]}>
        {language.selectStore}
      </Text>
      <ListScreen
        list={list}
        search
        empty={language.empty_list_store}
        emptySearch={`${language.cannot_found_store}!`}
        extraData={chosen?.url_id}
        foot={
          <ButtonSheet
            title={hasNone ? language.addStore : language.get_in_store}
            disabled={!(chosen || hasNone) || isEntering}
            onPress={() => (chosen ? enter(chosen, tokens) : navigate('REGISTER_STORE_SCREEN'))}
            containerStyle={{ paddingHorizontal: sideMargin }}
          />
        }
      >
        {(store) => (
          <Row
            title={store.name}
            subtitle={store.url_id}
            left={<ImageFallback uri={store.logo} style={styles.logo} />}
            isSelected={store === chosen}
            onPress={() => setPicked(store.url_id)}
          />
        )}
      </ListScreen>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  logo: { width: 44, height: 44, borderRadius: 8 },
  title: { paddingHorizontal: 16, paddingTop: 16 },
});
