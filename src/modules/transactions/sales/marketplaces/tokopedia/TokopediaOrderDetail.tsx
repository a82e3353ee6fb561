import { useState } from 'react';
import {
  GET_SALES_TOKOPEDIA_ORDERS_ACTION,
  GET_SALES_TOKOPEDIA_REJECT_REASONS_ACTION,
  POST_SALES_TOKOPEDIA_ORDER_ACTION,
  POST_SALES_TOKOPEDIA_REJECT_ACTION,
  type TokopediaRejection,
} from '@/actions/ServiceFacade';
import {
  closeThen,
  Foot,
  FootButton,
  FootSideButton,
  Icon,
  ModalConfirmCancel,
  ModalOptions,
  Notice,
  SideButton,
  useSingleFlight,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import { GREEN1, RED, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { TOKOPEDIA } from '../markets';
import { isPaired } from '../OrderLine';
import { OrderPage } from '../OrderPage';
import { useHeaderRight } from '../shared/useHeaderRight';
import { useListedOrder } from '../useListedOrder';
import { canReject } from './orderState';
import { printLabel } from './printLabel';
import { RejectSheet } from './RejectSheet';

/** Reason code for a cancellation that the buyer requested. */
const BUYERS_WISH = 8;

export function TokopediaOrderDetail() {
  const { dataOrder } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'TOKOPEDIA_ORDER_DETAIL_SCREEN');
  const { navigate, goBack } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const { order, record } = useListedOrder(dataOrder, GET_SALES_TOKOPEDIA_ORDERS_ACTION);
  const [open, setOpen] = useState<'more' | 'label' | 'reject' | 'cancellation'>();
  const close = () => setOpen(undefined);
  const { order_no_tokopedia, merchant_tokopedia_id, products = [] } = order;

  async function leaveAfter(sent: Promise<{ status: boolean }>) {
    const answer = await sent;
    if (answer.status) goBack();
    return answer;
  }

  const [save, isSaving] = useSingleFlight(async () => {
    if (products.every(isPaired))
      await leaveAfter(POST_SALES_TOKOPEDIA_ORDER_ACTION({ order_no_tokopedia, merchant_tokopedia_id }));
    else toast.error(language.modMarketplace.connectAllProd, 3000);
  });

  const reject = (why: Omit<TokopediaRejection, 'order_id' | 'merchant_tokopedia_id'>) =>
    leaveAfter(
      POST_SALES_TOKOPEDIA_REJECT_ACTION({ order_id: order_no_tokopedia, ...why, merchant_tokopedia_id }),
    );

  const [agreeToCancel, isAgreeing] = useSingleFlight(async () => {
    const inStore = pinStore();
    const { data } = await GET_SALES_TOKOPEDIA_REJECT_REASONS_ACTION();
    const reason = data.find(({ code }) => Number(code) === BUYERS_WISH);
    if (reason) await inStore(() => reject({ reason_code: BUYERS_WISH, reason: reason.description }));
    else toast.error(language.modGlobal.error, 3000);
  });

  const mayReject = canReject(order);
  useHeaderRight(
    () =>
      mayReject && (
        <Icon
          name="more-vertical"
          size={22}
          label="marketplaces.options"
          disabled={record.isStale}
          onPress={() => setOpen('more')}
        />
      ),
    `${mayReject} ${record.isStale}`,
  );

  const texts = language.marketplaceTools;
  return (
    <>
      <OrderPage
        market={TOKOPEDIA}
        order={order}
        record={record}
        textsOf={({ sku }) => ({ detail: sku })}
        onPair={(itemPair) =>
          navigate('TOKOPEDIA_ORDER_CONNECT_PRODUCT_SCREEN', {
            itemPair,
            dataOrder: order,
          })
        }
        foot={
          <Foot>
            <FootSideButton
              title={texts.printLabel}
              iconBefore={{ name: 'printer' }}
              textStyle={TextStyles.semiBold}
              onPress={() => setOpen('label')}
            />
            {!isOn(order.status_save) && (
              <FootButton
                title={language.modMarketplace.saveToZemtak}
                disabled={isSaving}
                onPress={() => void save()}
                textStyle={TextStyles.semiBoldWhite}
                color={GREEN1}
              />
            )}
            <RejectSheet isVisible={open === 'reject' && mayReject} onClose={close} onReject={reject} />
          </Foot>
        }
      >
        {isOn(order.is_request_cancel) && mayReject && (
          <Notice kind="warning" text={texts.wantsToCancel}>
            <SideButton
              title={texts.agreeToCancel}
              disabled={isAgreeing}
              textStyle={TextStyles.semiBold}
              onPress={() => setOpen('cancellation')}
            />
          </Notice>
        )}
      </OrderPage>
      <ModalOptions
        fitsContent
        isVisible={open === 'more'}
        onClose={close}
        options={[
          {
            option: language.modMarketplace.rejectOrder,
            icon: { name: 'x-circle', color: RED },
            textStyle: TextStyles.semiBoldRed,
            handler: () => closeThen(close, () => setOpen('reject'), 800),
          },
        ]}
      />
      <ModalOptions
        fitsContent
        isVisible={open === 'label'}
        onClose={close}
        options={[false, true].map((withProducts) => ({
          option: withProducts ? texts.labelWithProducts : texts.labelAlone,
          icon: { name: withProducts ? 'list' : 'tag' },
          handler: () => {
            close();
            void printLabel(order, withProducts);
          },
        }))}
      />
      <ModalConfirmCancel
        isVisible={open === 'cancellation'}
        onClose={close}
        onConfirm={() => void agreeToCancel()}
        text={texts.agreeQuestion}
      />
    </>
  );
}
