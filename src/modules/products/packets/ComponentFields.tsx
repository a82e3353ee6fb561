import type { ComponentNode } from '@/actions/ServiceFacade';
import { Input, InputList, Pair } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { isOn, sameId } from '@/utils/values';

export type ComponentChange = { qty?: number; product_variant_id?: Id; product_variant_name?: string };

type Props = {
  component: ComponentNode;
  onChange: (change: ComponentChange) => void;
};

export function ComponentFields({ component, onChange }: Props) {
  const { qty, uom_name, product_variant_id, variant } = component;
  const { modGlobal } = language;
  const variants = [
    { id: 0 as Id, value: modGlobal.all },
    ...(variant ?? []).map(({ id, name }) => ({ id, value: name })),
  ];
  return (
    <Pair>
      {isOn(component.product_has_variant) && (
        <InputList
          title={modGlobal.variant}
          data={variants}
          value={variants.find(({ id }) => sameId(id, product_variant_id || 0))}
          onChange={({ id, value }) =>
            onChange({ product_variant_id: id, product_variant_name: id === 0 ? '' : value })
          }
        />
      )}
      <Input
        decimal
        title={uom_name ? `${modGlobal.qtyBig} (${uom_name})` : modGlobal.qtyBig}
        value={qty}
        onChangeText={(typed) => onChange({ qty: typed })}
      />
    </Pair>
  );
}
