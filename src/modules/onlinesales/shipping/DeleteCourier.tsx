import { DELETE_SHIPPING_COURIER_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isAbroad, type RatedCourier } from './rates';

export function DeleteCourier({ courier }: { courier: RatedCourier }) {
  const { courier_id, name, postalcode } = courier;
  return (
    <DeleteRecord
      question={`${language.confirm_delete_courier} "${name}"?`}
      onDelete={() =>
        DELETE_SHIPPING_COURIER_ACTION(
          { courier_id, international: isAbroad(courier) },
          postalcode ? courier_id : undefined,
        )
      }
    />
  );
}
