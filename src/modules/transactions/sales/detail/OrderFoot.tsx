import { useState } from 'react';
import type { SalesOrderRecord } from '@/actions/ServiceFacade';
import { closeThen, ModalOptions, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { MainStep, SideStep } from '../../DocumentPage';
import { isPaid } from '../orderRules';
import { ModalDownload } from './ModalDownload';
import { EMAIL, ModalNotification, SMS, WHATSAPP } from './ModalNotification';

export function OrderFoot({ order }: { order: SalesOrderRecord }) {
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const [open, setOpen] = useState<'papers' | 'channels' | 'message'>();
  const [channel, setChannel] = useState<number>();
  const close = () => setOpen(undefined);
  const canPay = order.status !== 'X' && !isPaid(order);

  const by = (type: number, option: string, icon: { name: string; source?: string }) => ({
    option,
    icon,
    handler: () =>
      closeThen(close, () => {
        setChannel(type);
        setOpen('message');
      }),
  });

  return (
    <>
      <SideStep icon="printer" title={language.salesOrder.print} onPress={() => setOpen('papers')} />
      <SideStep icon="send" title={language.salesOrder.sendMessage} onPress={() => setOpen('channels')} />
      {canPay && (
        <MainStep
          title={language.salesOrder.pay}
          onPress={() => stack.navigate('ORDER_PAYMENT_SCREEN', { id: order.id, status: order.status })}
        />
      )}
      <ModalDownload isVisible={open === 'papers'} onClose={close} order={order} />
      <ModalOptions
        fitsContent
        title={language.salesOrder.sendMessage}
        isVisible={open === 'channels'}
        onClose={close}
        options={[
          by(EMAIL, language.email, { name: 'mail' }),
          by(SMS, 'SMS', { name: 'message-square' }),
          by(WHATSAPP, 'WhatsApp', { name: 'whatsapp', source: 'fa' }),
        ]}
      />
      {channel !== undefined && (
        <ModalNotification
          key={channel}
          isVisible={open === 'message'}
          onClose={close}
          type={channel}
          order={order}
        />
      )}
    </>
  );
}
