import { useState } from 'react';
import { ADD_PRODUCT_SERIAL_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, Input, InputList, useParams, type ListOption } from '@/components/SharedComponents';
import { language } from '@/languages';

export function AddSeri() {
  const { productId, variants = [] } = useParams('PRODUCT_NAVIGATOR', 'ADD_SERI_SCREEN');
  const [variant, setVariant] = useState<ListOption>();
  const [serial_no, setNumber] = useState('');
  const save = () =>
    ADD_PRODUCT_SERIAL_ACTION({ product_id: productId, serial_no, product_variant_id: variant?.id });
  return (
    <FormScreen onSave={variant && serial_no ? save : undefined}>
      <InputList<ListOption>
        title={language.variant}
        data={[{ value: language.all }, ...variants]}
        value={variant}
        onChange={setVariant}
      />
      <Input title={language.serialNumber} value={serial_no} onChangeText={setNumber} />
    </FormScreen>
  );
}
