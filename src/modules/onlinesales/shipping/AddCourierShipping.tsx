import { useState } from 'react';
import {
  ADD_SHIPPING_ACTION,
  ADD_SHIPPING_POSTALCODE_ACTION,
  GET_SHIPPING_DOMESTIC_COURIERS_ACTION,
  GET_SHIPPING_INTERNATIONAL_COURIERS_ACTION,
  GET_SHIPPING_POSTALCODE_COURIERS_ACTION,
  type ShippingCourierOption,
} from '@/actions/ServiceFacade';
import {
  Input,
  ListScreen,
  Modal,
  Row,
  SheetForm,
  useSingleFlight,
  usePagedList,
  useParams,
  useReturnToList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { courierPicture } from './courierPicture';

/** Catalogue ids that stand for a custom courier, which the merchant names. */
const CUSTOM_KINDS = ['000', '001', '002', '111', '222', '333'];

export function AddCourierShipping() {
  const { international, postalcode } = useParams('SHIPPING_NAVIGATOR', 'ADD_COURIER_SHIPPING_SCREEN');
  const list = usePagedList(
    international
      ? GET_SHIPPING_INTERNATIONAL_COURIERS_ACTION
      : postalcode
        ? GET_SHIPPING_POSTALCODE_COURIERS_ACTION
        : GET_SHIPPING_DOMESTIC_COURIERS_ACTION,
    { query: { per_page: 15 } },
  );
  /** The custom courier that is being named. */
  const [kind, setKind] = useState<ShippingCourierOption>();
  const close = () => setKind(undefined);
  const [name, setName] = useState('');

  const add = ({ id, name: courier_name }: ShippingCourierOption) =>
    (postalcode ? ADD_SHIPPING_POSTALCODE_ACTION : ADD_SHIPPING_ACTION)({
      courier_id: id,
      courier_name,
      international: international ? 1 : 0,
    });

  const leave = useReturnToList('SHIPPING_SCREEN');

  const [choose] = useSingleFlight(async (option: ShippingCourierOption) => {
    if (CUSTOM_KINDS.includes(String(option.id))) {
      setKind(option);
      setName(option.name);
    } else if ((await add(option)).status) leave();
  });

  async function addOwn() {
    const result = await add({ ...kind!, name });
    if (result.status) leave();
    return result;
  }

  return (
    <>
      <ListScreen list={list} empty={language.no_courier_available}>
        {(option) => (
          <Row title={option.name} {...courierPicture(option)} onPress={() => void choose(option)} />
        )}
      </ListScreen>
      <Modal isVisible={kind !== undefined} onClose={close} backdropOpacity={0.4}>
        <SheetForm title={kind?.name ?? ''} onSave={addOwn} onClose={close}>
          <Input title={language.name} value={name} onChangeText={setName} autoFocus />
        </SheetForm>
      </Modal>
    </>
  );
}
