import { useState } from 'react';
import {
  DELETE_SHIPPING_RATE_ACTION,
  UPDATE_SHIPPING_RATE_ACTION,
  type ShippingRateRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, Input, Modal, regionOf, SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DestinationFields } from './DestinationFields';
import { changeOf } from './rates';

type Props = {
  /** The dialog is open while this is set. */
  rate?: ShippingRateRecord;
  onReload: () => void;
  onClose: () => void;
};

export const ModalDetailRate = ({ rate, ...props }: Props) => (
  <Modal isVisible={rate !== undefined} onClose={props.onClose} backdropOpacity={0.4}>
    {rate && <RateForm key={rate.id} rate={rate} {...props} />}
  </Modal>
);

function RateForm({ rate, onReload, onClose }: Props & { rate: ShippingRateRecord }) {
  const [tariff, setTariff] = useState(Number(rate.tariff) || 0);
  const [region, setRegion] = useState(() => regionOf(rate));

  async function save() {
    const isPostal = Boolean(rate.postal_code);
    const result = await UPDATE_SHIPPING_RATE_ACTION(changeOf(rate, tariff, region), rate.id, isPostal);
    if (result.status) onReload();
    return result;
  }

  return (
    <SheetForm title={rate.postal_code || language.edit_shipping_rate} onSave={save} onClose={onClose}>
      {Boolean(rate.country_id || rate.state_id) && (
        <DestinationFields isAbroad={Boolean(rate.country_id)} region={region} onChange={setRegion} />
      )}
      <Input decimal currency title={language.rate} value={tariff} onChangeText={setTariff} />
      <DeleteRecord onDelete={() => deleteRate(rate)} reload={onReload} onDeleted={onClose} />
    </SheetForm>
  );
}

export const deleteRate = ({ id, postal_code, country_id }: ShippingRateRecord) =>
  DELETE_SHIPPING_RATE_ACTION({ id, international: country_id ? 1 : 0 }, postal_code ? id : undefined);
