import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { GET_STORES_ACTION } from '@/actions/stores';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import type { StoreRecord } from '@/state/records';
import { GRAY10, SHADOW, SPACE, TextStyles, WHITE } from '@/theme';
import { Touch } from '../buttons/Touch';
import { ListScreen } from '../lists/ListScreen';
import { Row } from '../lists/Row';
import { usePagedList } from '../lists/usePagedList';
import { Icon } from '../media/Icon';
import { ImageFallback } from '../media/ImageFallback';
import { ListSheet } from './ListSheet';

type Props = {
  container?: StyleProp<ViewStyle>;
  /** Called with the current store on mount, then with each pick. */
  onChange?: (store: StoreRecord) => void;
  /** Opens the sheet shortly after mount. */
  initialFocus?: boolean;
};

/** The field for choosing another of the user's stores, such as the one to copy from. */
export function ModalSelectStore({ container, onChange, initialFocus }: Props) {
  const open = useSelectedStore() as StoreRecord;
  const list = usePagedList(GET_STORES_ACTION);
  const [store, setStore] = useState(open);
  const [isOpen, setOpen] = useState(false);

  const report = useEffectEvent((chosen: StoreRecord) => onChange?.(chosen));
  useEffect(() => report(store), [store]);

  useEffect(() => {
    if (!initialFocus) return undefined;
    const timer = setTimeout(() => setOpen(true), 500);
    return () => clearTimeout(timer);
  }, [initialFocus]);

  const others = list.items.filter(({ url_id }) => url_id !== open.url_id);
  return (
    <>
      <Touch
        aria-label={`${language.selectStore} ${store.name}`}
        onPress={() => setOpen(true)}
        style={[styles.field, container]}
      >
        <ImageFallback uri={store.logo} disabled style={styles.logo} />
        <Text numberOfLines={1} style={[TextStyles.semiBold, styles.name]}>
          {store.name}
        </Text>
        <Icon name="chevron-down" />
      </Touch>
      <ListSheet isVisible={isOpen} onClose={() => setOpen(false)} title={language.selectStore}>
        <ListScreen list={{ ...list, items: others }} empty={language.modStore.noOtherStore}>
          {(other) => (
            <Row
              title={other.name}
              image={other.logo ?? null}
              isSelected={other.url_id === store.url_id}
              onPress={() => {
                setOpen(false);
                setStore(other);
              }}
            />
          )}
        </ListScreen>
      </ListSheet>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingLeft: SPACE.s,
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: GRAY10,
    backgroundColor: WHITE,
    ...SHADOW.soft,
  },
  logo: { width: 34, height: 34 },
  name: { flex: 1 },
});
