import { useState } from 'react';
import {
  Chips,
  InputList,
  ModalSearchProductOnly,
  type FoundProduct,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';

type Props = {
  title: string;
  /** The variants of the product that gets the ingredients. */
  variants: readonly { id: Id; name: string }[];
  variant?: ListOption;
  setVariant: (variant: ListOption) => void;
  materials: FoundProduct[];
  setMaterials: (materials: FoundProduct[]) => void;
};

export function MaterialFields({ title, variants, variant, setVariant, materials, setMaterials }: Props) {
  const [isPicking, setPicking] = useState(false);
  const targets: ListOption[] = [
    { value: language.all },
    ...variants.map(({ id, name }) => ({ id, value: name })),
  ];
  return (
    <>
      {variants.length > 0 && (
        <InputList
          title={language.applyToVariant}
          data={targets}
          value={variant ?? null}
          onChange={setVariant}
        />
      )}
      <InputList
        title={title}
        placeholder={language.modGlobal.chooseProduct}
        value={null}
        onPress={() => setPicking(true)}
      />
      <Chips
        chosen={materials.map(({ name }, place) => ({ id: place, value: name }))}
        onRemove={({ id }) => setMaterials(materials.filter((_one, place) => place !== id))}
      />
      <ModalSearchProductOnly
        variant
        isVisible={isPicking}
        onClose={(picked) => {
          setPicking(false);
          if (picked) setMaterials([...materials, picked]);
        }}
      />
    </>
  );
}
