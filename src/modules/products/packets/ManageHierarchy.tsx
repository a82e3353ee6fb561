import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_PACKET_PRODUCTS_DETAIL_ACTION,
  SORT_COMMUDITY_PRODUCT_ACTION,
  type ComponentNode,
} from '@/actions/ServiceFacade';
import {
  buildParentOptions,
  closeThen,
  InputList,
  isSamePlace,
  ModalConfirm,
  ModalOptions,
  moveTreeEntry,
  saveLatest,
  type ListOption,
  type TreeRow,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { ComponentFacts } from './ComponentFacts';
import { componentTree } from './packet';
import { usePacket } from './usePacket';

export type HierarchyStep = 'menu' | 'place';

type Props = {
  component: TreeRow<ComponentNode>;
  tree: ComponentNode[];
  step?: HierarchyStep;
  onStep: (step?: HierarchyStep) => void;
  onMoved: () => unknown;
};

/** Moves a packet's product under another one, or to the top level. */
export function ManageHierarchy({ component, tree, step, onStep, onMoved }: Props) {
  const { id, product_combo_id = '' } = component;
  const parent_id = component.parent ? null : component.parent_id;
  const { packet } = usePacket();
  const places = buildParentOptions(tree, id);
  const before = places.find((place) => isSamePlace(place.id, parent_id));
  const [chosen, setChosen] = useState<ListOption>();
  const place = chosen ?? before;
  const close = () => onStep();

  async function move() {
    if (isSamePlace(place?.id, parent_id)) return;
    const { status } = await saveLatest(
      () => GET_PACKET_PRODUCTS_DETAIL_ACTION(packet.id),
      ({ items }) => {
        const sorted_ids = moveTreeEntry(componentTree(items?.data), id, place?.id);
        return SORT_COMMUDITY_PRODUCT_ACTION({ id: product_combo_id, sorted_ids }, { per_page: 100 });
      },
    );
    if (status) await onMoved();
  }

  function choosePlace() {
    setChosen(undefined);
    onStep('place');
  }

  return (
    <>
      <ModalOptions
        fitsContent
        isVisible={step === 'menu'}
        onClose={close}
        options={[
          {
            option: language.manageHierarchy,
            icon: { name: 'align-right' },
            handler: () => closeThen(close, choosePlace, 500),
          },
        ]}
      />
      <ModalConfirm
        isVisible={step === 'place'}
        onClose={close}
        delay={500}
        onConfirm={() => void move()}
        btnYesText={language.apply}
        content={() => (
          <View style={styles.content}>
            <Text role="heading" style={TextStyles.bold1}>
              {language.manageHierarchy}
            </Text>
            <ComponentFacts component={component} />
            <InputList
              title={language.modProduct.setHierarchy}
              data={places}
              value={place}
              onChange={setChosen}
            />
          </View>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACE.l } });
