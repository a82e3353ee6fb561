import { UPDATE_ONLINE_STORE_DELIVERY_ACTION, type OnlineOrderDeliveryRecord } from '@/actions/ServiceFacade';
import { Input, SheetForm, SwitchLabel, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn, readNumber, toFlag } from '@/utils';

type Props = {
  stored: OnlineOrderDeliveryRecord;
  onSaved: (rules?: OnlineOrderDeliveryRecord) => void;
  onClose: () => void;
};

export function DeliveryRules({ stored, onSaved, onClose }: Props) {
  const { modGlobal, ordering } = language;
  const { values, text, flag } = useDraft({
    ...stored,
    cost_outside_radius: readNumber(stored.cost_outside_radius),
    minimum_order: readNumber(stored.minimum_order),
  });
  const { kilometerShort, minutes } = modGlobal;

  async function save() {
    const result = await UPDATE_ONLINE_STORE_DELIVERY_ACTION({
      enabled: toFlag(values.enabled),
      radius_free_delivery: values.radius_free_delivery,
      cost_outside_radius: String(values.cost_outside_radius),
      duration_order_process: values.duration_order_process,
      maximum_items_order: values.maximum_items_order,
      minimum_order: String(values.minimum_order),
      unlimited_items_order: toFlag(values.unlimited_items_order),
      max_radius_delivery: values.max_radius_delivery,
    });
    if (result.status) onSaved(result.data);
    return result;
  }

  return (
    <SheetForm title={ordering.rules} onSave={save} onClose={onClose}>
      <SwitchLabel label={ordering.delivers} {...flag('enabled')} />
      <Input
        decimal
        multiplier
        minNumber={0}
        title={ordering.freeRadius}
        rightPlaceholder={kilometerShort}
        {...text('radius_free_delivery')}
      />
      <Input decimal currency title={ordering.costOutside} {...text('cost_outside_radius')} />
      <Input
        decimal
        multiplier
        minNumber={0}
        title={ordering.farthest}
        rightPlaceholder={kilometerShort}
        {...text('max_radius_delivery')}
      />
      <Input decimal currency title={ordering.minimumOrder} {...text('minimum_order')} />
      <SwitchLabel label={ordering.noItemLimit} {...flag('unlimited_items_order')} />
      {!isOn(values.unlimited_items_order) && (
        <Input number multiplier minNumber={0} title={ordering.mostItems} {...text('maximum_items_order')} />
      )}
      <Input
        number
        title={ordering.minutesToPrepare}
        rightPlaceholder={minutes.toLowerCase()}
        {...text('duration_order_process')}
      />
    </SheetForm>
  );
}
