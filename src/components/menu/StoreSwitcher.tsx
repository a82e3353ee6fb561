import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { staysInStore } from '@/actions/stores';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { useAppSelector } from '@/state/hooks';
import type { StoreRecord } from '@/state/records';
import { GRAY1, GRAY2, TextStyles, WHITE } from '@/theme';
import { SideButton } from '../buttons/Button';
import { Touch } from '../buttons/Touch';
import { ModalViewStore } from '../dialogs/ModalViewStore';
import { useStores } from '../hooks/useStores';
import { AnimateIn } from '../layout/AnimateIn';
import { RecordSection } from '../layout/RecordSection';
import { Icon } from '../media/Icon';
import { ImageFallback } from '../media/ImageFallback';
import { otherStores } from './rules';

type Props = {
  isOpen: boolean;
  onToggle: () => void;
  /** Closes the drawer, then runs `next` after `wait` ms. */
  leave: (next?: () => void, wait?: number) => void;
};

/** Shows the selected store and expands to a list of the others. */
export function StoreSwitcher({ isOpen, onToggle, leave }: Props) {
  const auth = useAppSelector((state) => state.auth);
  const { store, stores, infoStore, user } = auth;
  const [tapped, setTapped] = useState<StoreRecord>();
  const others = otherStores(auth);
  const hasOthers = others.length > 0;
  const allStores = () => NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: 'STORES_SCREEN' });
  const addStore = () =>
    NavigationService.navigate('STORE_NAVIGATOR', { screen: 'ADD_STORE_SCREEN', params: { addStore: true } });
  return (
    <View style={styles.frame}>
      <Touch testID="store" aria-expanded={isOpen} onPress={onToggle} style={styles.row}>
        <ImageFallback disabled uri={infoStore.logo || store.logo} style={styles.logo} />
        <Text numberOfLines={1} style={[TextStyles.bold, styles.name]}>
          {store.name}
        </Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color={GRAY2} container={styles.caret} />
      </Touch>
      {isOpen && !staysInStore(user) && (
        <AnimateIn style={styles.list}>
          <Stores>
            {others.map((other) => (
              <Touch key={other.store_id} onPress={() => setTapped(other)} style={styles.row}>
                <ImageFallback disabled uri={other.logo} style={styles.logo} />
                <Text numberOfLines={1} style={[TextStyles.regular, styles.name]}>
                  {other.name}
                </Text>
              </Touch>
            ))}
            <SideButton
              title={hasOthers ? `${language.allStore} (${stores.length})` : language.addStore}
              iconBefore={hasOthers ? undefined : { name: 'plus' }}
              textStyle={TextStyles.semiBold}
              onPress={() => leave(hasOthers ? allStores : addStore)}
              containerStyle={styles.more}
            />
          </Stores>
        </AnimateIn>
      )}
      <ModalViewStore
        isVisible={tapped !== undefined}
        store={tapped}
        onClose={(hasSwitched) => {
          setTapped(undefined);
          if (hasSwitched) leave();
        }}
      />
    </View>
  );
}

const Stores = ({ children }: { children: ReactNode }) => (
  <RecordSection record={useStores()} title={language.allStore}>
    {() => <View>{children}</View>}
  </RecordSection>
);

const styles = StyleSheet.create({
  frame: { marginBottom: 12, borderRadius: 10, borderWidth: 1, borderColor: GRAY1, backgroundColor: WHITE },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 10 },
  logo: { width: 34, height: 34, borderRadius: 8 },
  name: { flex: 1 },
  caret: { width: 24, height: 24 },
  list: { borderTopWidth: 1, borderTopColor: GRAY1, paddingTop: 4 },
  more: { margin: 10 },
});
