import { Text } from 'react-native';
import type { PPOBProductRecord } from '@/actions/ServiceFacade';
import { CheckBox, Row, StatusBadge } from '@/components/SharedComponents';
import { GRAY_DARK, GREEN2, RED, TextStyles } from '@/theme';
import { isOn } from '@/utils';

type Props = { dataSingle: PPOBProductRecord; checked: boolean; onClickProdukSingle: () => void };

export function ProductItem({ dataSingle: product, checked, onClickProdukSingle: toggle }: Props) {
  const earns = Number(product.harga_jual) > Number(product.harga_modal);
  return (
    <Row
      title={product.name}
      image={product.image ?? null}
      isSelected={checked}
      onPress={toggle}
      left={<CheckBox aria-label={product.name} value={checked} onChange={toggle} />}
      right={<StatusBadge text={product.fstatus_pos} color={isOn(product.status_pos) ? GREEN2 : GRAY_DARK} />}
    >
      <Text style={[TextStyles.regularSmall, { color: earns ? GREEN2 : RED }]}>
        {product.fharga_jual || `~ ${product.fkomisi}`}
      </Text>
    </Row>
  );
}
