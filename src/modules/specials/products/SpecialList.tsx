import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { SpecialListRow } from '@/actions/ServiceFacade';
import {
  Icon,
  ListScreen,
  ModalConfirmDelete,
  ModalFilter,
  Row,
  useFilter,
  useMay,
  usePagedList,
} from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { useSelectedStore } from '@/state/hooks';
import { GRAY5, SPACE, TextStyles } from '@/theme';
import { SPECIAL_KINDS, type SpecialKind } from './kinds';

function SpecialList({ kind }: { kind: SpecialKind }) {
  const store = useSelectedStore().store_id;
  const may = useMay(kind.module);
  const filter = useFilter();
  const list = usePagedList(kind.list, {
    query: { ...filter.sort, store, search: '' },
    reloadOnFocus: true,
  });
  const [leaving, setLeaving] = useState<SpecialListRow>();

  const open = ({ id, name }: SpecialListRow) =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'PRODUCT_DETAIL_SCREEN',
      params: { id, title: name },
    });

  const { modGlobal, modSpecialType } = language;
  return (
    <>
      <ListScreen
        hasBottomBar
        search
        list={list}
        filter={filter}
        top={
          <View style={styles.head}>
            {typeof kind.icon === 'string' ? (
              <Icon name={kind.icon} size={22} container={styles.icon} />
            ) : (
              <Image source={kind.icon[0]} contentFit="contain" style={styles.icon} />
            )}
            <Text role="heading" style={TextStyles.bold1}>
              {textOf(kind.heading)}
            </Text>
          </View>
        }
        empty={modGlobal.dataNotExist}
        emptySearch={language.not_found_search_product}
        emptyPicture={kind.emptyPicture}
        onAdd={
          may('store')
            ? () => NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', { screen: kind.form })
            : undefined
        }
        addLabel="addProduct"
      >
        {(product) => (
          <Row
            title={product.name}
            subtitle={product.product_group_name || '-'}
            image={product.photo_md ?? null}
            onPress={may('show') ? () => open(product) : undefined}
            aside={
              may('destroy') && (
                <Icon name="x" color={GRAY5} label="delete" onPress={() => setLeaving(product)} />
              )
            }
          />
        )}
      </ListScreen>
      <ModalFilter
        {...filter.sheet}
        SORT={[
          { value: 'name', name: modGlobal.name },
          { value: 'sku', name: modGlobal.sku },
          { value: 'product_group_name', name: language.category },
          { value: 'published_date', name: modGlobal.publish },
        ]}
      />
      <ModalConfirmDelete
        isVisible={leaving !== undefined}
        onClose={() => setLeaving(undefined)}
        delay={350}
        onConfirm={() => leaving && void kind.remove(leaving.id)}
        content={() => (
          <Text style={TextStyles.regular}>
            {modSpecialType.removeQuestion[0]}
            <Text style={TextStyles.bold}>{leaving?.name}</Text>
            {modSpecialType.removeQuestion[1]}
          </Text>
        )}
      />
    </>
  );
}

export const FeaturedSpecials = () => <SpecialList kind={SPECIAL_KINDS.featured} />;
export const LatestReleaseSpecials = () => <SpecialList kind={SPECIAL_KINDS.latestRelease} />;
export const SaleSpecials = () => <SpecialList kind={SPECIAL_KINDS.sale} />;
export const PopularSpecials = () => <SpecialList kind={SPECIAL_KINDS.popular} />;
export const EmptyStockSpecials = () => <SpecialList kind={SPECIAL_KINDS.emptyStock} />;
export const PreOrderSpecials = () => <SpecialList kind={SPECIAL_KINDS.preOrder} />;
export const RawMaterialSpecials = () => <SpecialList kind={SPECIAL_KINDS.rawMaterial} />;

const styles = StyleSheet.create({
  head: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: SPACE.s, marginBottom: SPACE.m },
  icon: { width: 24, height: 24 },
});
