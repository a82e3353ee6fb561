import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ADD_PRODUCT_TIED_ACTION,
  DELETE_TIED_PRODUCT_ACTION,
  GET_PRODUCT_TIED_ACTION,
} from '@/actions/ServiceFacade';
import {
  Fact,
  Icon,
  ImageFallback,
  ListScreen,
  LoadSave,
  ModalSearchProductOnly,
  Section,
  useSingleFlight,
  type FoundProduct,
} from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import { IMG_NO_PRODUCT2, RED, SPACE } from '@/theme';
import { wait } from '@/utils';
import { PartHead } from '../PartHead';
import { useCanEditProducts } from '../useCanEditProducts';
import { usePartList } from '../usePartList';

export function TiedProducts() {
  const { product, list } = usePartList(GET_PRODUCT_TIED_ACTION);
  const mayChange = useCanEditProducts();
  const [isPicking, setPicking] = useState(false);

  const [add, isSaving] = useSingleFlight(async ({ id, product_id = id }: FoundProduct) => {
    const inStore = pinStore();
    await wait(800);
    await inStore(() => ADD_PRODUCT_TIED_ACTION({ product_id: product.id, product_ids: product_id }));
  });
  const [remove] = useSingleFlight((rel_product_id: Id) =>
    DELETE_TIED_PRODUCT_ACTION({ product_id: product.id, rel_product_id }),
  );

  return (
    <>
      <LoadSave load={isSaving} />
      <ListScreen
        list={list}
        top={<PartHead title={language.tied_products} count={counted(list.total, 'tied_products')} />}
        empty={language.no_tied_products}
        emptyPicture={IMG_NO_PRODUCT2}
        onAdd={mayChange && !isSaving ? () => setPicking(true) : undefined}
      >
        {(tied) => (
          <View style={styles.card}>
            <Section
              title={tied.name || '-'}
              action={
                mayChange && (
                  <Icon
                    name="trash-2"
                    color={RED}
                    label="delete"
                    onPress={() => void remove(tied.rel_product_id)}
                  />
                )
              }
            >
              <View style={styles.row}>
                <ImageFallback uri={tied.photo_md} style={styles.photo} />
                <View style={styles.facts}>
                  <Fact label={language.sku} value={tied.sku || '-'} />
                  <Fact label={language.category} value={tied.product_group_name || '-'} />
                </View>
              </View>
            </Section>
          </View>
        )}
      </ListScreen>
      <ModalSearchProductOnly
        isVisible={isPicking}
        onClose={(picked) => {
          setPicking(false);
          if (picked) void add(picked);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: SPACE.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingBottom: SPACE.s },
  photo: { width: 75, height: 75, borderRadius: 8 },
  facts: { flex: 1 },
});
