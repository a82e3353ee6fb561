import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  InputSearch,
  ListScreen,
  Touch,
  useScreen,
  usePagedList,
  Vignate,
} from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { BLUE_LIGHT2, GRAY3, IMG_NO_PRODUCT, SPACE, TextStyles, WHITE } from '@/theme';
import { SMART_FINDER_KINDS, type FinderKind } from './finderKinds';

export function SmartFinders() {
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  /** A press on the chosen kind reloads it too. */
  const [choice, setChoice] = useState({ kind: 0, press: 0 });
  const { sideMargin } = useScreen();

  function choose(kind: number) {
    setChoice({ kind, press: choice.press + 1 });
    setSearch(typed);
  }

  return (
    <View style={styles.page}>
      <InputSearch
        value={typed}
        onChangeText={setTyped}
        onSearch={(text) => text === '' && setSearch('')}
        onEndEditing={(_submitted, text) => setSearch(text)}
        wrapperStyle={[styles.search, { marginHorizontal: SPACE.l + sideMargin }]}
      />
      <View role="tablist" style={[styles.kinds, { marginHorizontal: SPACE.l + sideMargin }]}>
        {SMART_FINDER_KINDS.map(({ label }, index) => (
          <Touch
            key={label}
            role="tab"
            aria-selected={index === choice.kind}
            onPress={() => choose(index)}
            style={[styles.kind, index === choice.kind && styles.chosen]}
          >
            <Text
              numberOfLines={1}
              style={index === choice.kind ? TextStyles.semiBoldBlueDark : TextStyles.semiBold}
            >
              {textOf(label)}
            </Text>
          </Touch>
        ))}
      </View>
      <Found key={choice.press} kind={SMART_FINDER_KINDS[choice.kind]!} search={search} />
    </View>
  );
}

function Found({ kind, search }: { kind: FinderKind; search: string }) {
  const list = usePagedList(kind.read, {
    query: { sort_column: 'id', sort_type: 'desc', search, ...kind.query },
  });
  const [before, after] = kind.notFound();
  const { dataNotExist } = language.modGlobal;
  return (
    <View style={styles.page}>
      <ListScreen
        list={list}
        empty={search ? `${dataNotExist}\n${before} "${search}" ${after}` : dataNotExist}
        emptyPicture={IMG_NO_PRODUCT}
      >
        {kind.row}
      </ListScreen>
      <Vignate position="top" />
      <Vignate />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  search: { marginTop: SPACE.m },
  kinds: { flexDirection: 'row', gap: SPACE.s, marginTop: SPACE.m },
  kind: {
    flexShrink: 1,
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: SPACE.l,
    borderRadius: 18,
    backgroundColor: GRAY3,
  },
  chosen: { backgroundColor: BLUE_LIGHT2 },
});
