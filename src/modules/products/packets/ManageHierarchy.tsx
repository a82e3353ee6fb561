import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ComponentNode } from '@/actions/ServiceFacade';
import {
  buildParentOptions,
  closeThen,
  InputList,
  isSamePlace,
  ModalConfirm,
  ModalOptions,
  type ListOption,
  type TreeRow,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { ComponentFacts } from './ComponentFacts';
import { moveComponent } from './components';
import { usePacket } from './usePacket';

export type HierarchyStep = 'menu' | 'place';

type Props = {
  component: TreeRow<ComponentNode>;
  tree: ComponentNode[];
  step?: HierarchyStep;
  onStep: (step?: HierarchyStep) => void;
};

/** Moves a packet's product under another one, or to the top level. */
export function ManageHierarchy({ component, tree, step, onStep }: Props) {
  const { id } = component;
  const parent_id = component.parent ? null : component.parent_id;
  const { packet } = usePacket();
  const places = buildParentOptions(tree, id);
  const before = places.find((place) => isSamePlace(place.id, parent_id));
  const [chosen, setChosen] = useState<ListOption>();
  const place = chosen ?? before;
  const close = () => onStep();

  function move() {
    if (!isSamePlace(place?.id, parent_id)) void moveComponent(packet.id, id, place?.id);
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
        onConfirm={move}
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
