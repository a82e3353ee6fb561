import { useState } from 'react';
import {
  GET_SALES_TOKOPEDIA_REJECT_REASONS_ACTION,
  type RejectReason,
  type TokopediaRejection,
} from '@/actions/ServiceFacade';
import { Input, InputDate, LookupField, Modal, SheetForm, useToday } from '@/components/SharedComponents';
import { language } from '@/languages';

/** This reason code also needs an end date. */
const CLOSED = 4;

async function readReasons() {
  const { status, data } = await GET_SALES_TOKOPEDIA_REJECT_REASONS_ACTION();
  return { status, data: data.map((reason) => ({ ...reason, id: reason.code })) };
}

type Props = {
  isVisible: boolean;
  onClose: () => void;
  onReject: (
    rejection: Pick<TokopediaRejection, 'reason_code' | 'reason' | 'shop_close_note' | 'shop_close_end_date'>,
  ) => Promise<{ status: boolean }>;
};

export function RejectSheet({ isVisible, onClose, onReject }: Props) {
  const today = useToday();
  const [reason, setReason] = useState<RejectReason>();
  const [note, setNote] = useState('');
  const [end, setEnd] = useState('');
  const isClosed = Number(reason?.code) === CLOSED;
  const isReady = reason && (!isClosed || end);
  const texts = language.marketplaceTools;
  return (
    <Modal place="bottom" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
      <SheetForm
        title={language.modMarketplace.rejectOrder}
        saveTitle={language.modMarketplace.rejectOrder}
        onClose={onClose}
        onSave={
          isReady
            ? () =>
                onReject({
                  reason_code: reason.code,
                  reason: reason.description,
                  shop_close_note: note,
                  ...(isClosed && { shop_close_end_date: end }),
                })
            : undefined
        }
      >
        <LookupField<RejectReason & { id: number }>
          title={texts.reason}
          placeholder={language.modMarketplace.selectReasonReject}
          read={readReasons}
          textOf={({ description }) => description ?? ''}
          value={reason && { id: reason.code, value: reason.description }}
          onChange={setReason}
        />
        {isClosed && (
          <>
            <InputDate
              title={texts.closedUntil}
              placeholder={language.choose_date}
              value={end}
              minimumDate={today}
              onChange={setEnd}
            />
            <Input title={texts.closedNote} value={note} onChangeText={setNote} multiline />
          </>
        )}
      </SheetForm>
    </Modal>
  );
}
