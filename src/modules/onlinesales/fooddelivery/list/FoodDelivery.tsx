import { useState } from 'react';
import {
  GET_GRAB_FOOD_LOGS_ACTION,
  GET_THIRD_PARTY_ACTION,
  POST_GRAB_FOOD_UPDATE_NOTIF_ACTION,
  type Channel,
  type ThirdPartyGroup,
} from '@/actions/ServiceFacade';
import { IMG_NO_PRODUCT } from '@/assets/empty';
import {
  closeThen,
  ApprovalBanner,
  ModalOptions,
  Page,
  EmptyOrError,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { useSelectedStore } from '@/state/hooks';
import type { Id } from '@/state/records';
import { useCanEditFoodDelivery } from '../shared/useCanEditFoodDelivery';
import {
  applicationToRenew,
  isActive,
  isWaiting,
  lastApplication,
  noticesOf,
  servicesOf,
  sinceText,
} from './registration';
import { ServiceRow } from './ServiceRow';
import { WaitingDialog } from './WaitingDialog';

const query = { sort_column: 'view_sort', sort_type: 'asc' };

async function readSince() {
  const { status, data } = await GET_GRAB_FOOD_LOGS_ACTION();
  const time = data[0]?.action_time;
  return { status, data: time ? sinceText(time) : '' };
}

export function FoodDelivery() {
  const store = useSelectedStore().store_id ?? '';
  const registry = useRecord<ThirdPartyGroup[]>(() => GET_THIRD_PARTY_ACTION(query), { onFocus: true });
  const services = servicesOf(registry.data ?? []);
  const application = lastApplication(services);
  const since = useRecord(readSince, { onFocus: true, enabled: application !== undefined });
  const mayChange = useCanEditFoodDelivery();
  const [seen, setSeen] = useState<{ of: unknown; ids: Id[] }>({ of: undefined, ids: [] });
  const [waiting, setWaiting] = useState<Channel>();
  const [isAsking, setAsking] = useState(false);
  const { modMarketplace, partnerMenu } = language;

  /** Dismissed optimistically: if the request fails, the next load shows the notice again. */
  const put = seen.of === registry.data ? seen.ids : [];
  function dismiss(activation_id: Id) {
    setSeen({ of: registry.data, ids: [...put, activation_id] });
    void POST_GRAB_FOOD_UPDATE_NOTIF_ACTION({ activation_id, status: 0 });
  }

  function open(service: Channel) {
    const [own] = service.main_store ?? [];
    if (isActive(own)) {
      NavigationService.navigate('FOOD_DELIVERY_NAVIGATOR', {
        screen: 'GRAB_FOOD_MAIN_SCREEN',
        params: { title: service.alias_name },
      });
    } else if (isWaiting(own)) setWaiting(service);
    else if (mayChange) setAsking(true);
  }

  const answer = (existing_grab: boolean) => () =>
    closeThen(
      () => setAsking(false),
      () =>
        NavigationService.navigate('FOOD_DELIVERY_NAVIGATOR', {
          screen: 'GRAB_FOOD_INTEGRATION_WIZARD_SCREEN',
          params: {
            title: modMarketplace.grabFoodInteg,
            existing_grab,
            activation_id: applicationToRenew(services),
          },
        }),
    );

  return (
    <Page record={registry} onRefresh={() => Promise.all([registry.reload(), since.reload()])}>
      {noticesOf(services, store)
        .filter(({ activation_id }) => !put.includes(activation_id))
        .map(({ activation_id, ...notice }) => (
          <ApprovalBanner key={activation_id} {...notice} onClose={() => dismiss(activation_id)} />
        ))}
      {services.map((service) => (
        <ServiceRow
          key={service.id}
          service={service}
          products={application?.jumlah_product ?? 0}
          since={since.data}
          onPress={() => open(service)}
        />
      ))}
      {registry.data?.length === 0 && (
        <EmptyOrError text={modMarketplace.noActivService} picture={IMG_NO_PRODUCT} />
      )}
      <WaitingDialog service={waiting} onClose={() => setWaiting(undefined)} />
      <ModalOptions
        fitsContent
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        title={partnerMenu.hasAccount}
        options={[
          { option: partnerMenu.hasAccountYes, icon: { name: 'check' }, handler: answer(true) },
          { option: partnerMenu.hasAccountNo, icon: { name: 'plus' }, handler: answer(false) },
        ]}
      />
    </Page>
  );
}
