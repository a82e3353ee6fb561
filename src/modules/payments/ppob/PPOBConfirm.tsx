import {
  ADD_TOPUP_ATTACHMENT_ACTION,
  CONFIRM_TOPUP_ACTION,
  GET_PPOB_LIST_BANK_ACTION,
  type PPOBBank,
} from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputDate,
  InputList,
  InputTime,
  Pair,
  pickFrom,
  useDraft,
  usePagedList,
  useParams,
  useStack,
  useToday,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedFile } from '@/platform/files';
import { pinStore } from '@/services/pinStore';
import { Attachment } from './widgets';

export function PPOBConfirm() {
  const { id, data_topup = 0, from } = useParams('PPOB_NAVIGATOR', 'PPOB_CONFIRM');
  const { replace } = useStack('PPOB_NAVIGATOR');
  const banks = usePagedList(GET_PPOB_LIST_BANK_ACTION);
  const today = useToday();
  const draft = useDraft({
    bank: null as PPOBBank | null,
    senderName: '',
    date: undefined as string | undefined,
    time: '00:00',
    resiNo: '',
    amount: Number(data_topup),
    buktiTransfer: undefined as PickedFile | undefined,
  });
  const { bank, senderName, date = today, time, resiNo, amount, buktiTransfer } = draft.values;
  const { modGlobal, modMarketplace } = language;

  async function confirm() {
    const inStore = pinStore();
    const uri = buktiTransfer?.uri ?? '';
    const proof = await ADD_TOPUP_ATTACHMENT_ACTION({
      pict: { uri, type: 'image/jpeg', name: 'images.jpeg' },
    });
    if (!proof.status) return { status: false as const, data: {} };
    return inStore(() =>
      CONFIRM_TOPUP_ACTION({
        id,
        bank_name: bank?.name ?? '',
        tf_date: `${date} ${time}:00`,
        sender: senderName,
        nominal: amount,
        resi: resiNo,
        pict: proof.data.photo ?? '',
      }),
    );
  }

  return (
    <FormScreen
      saveTitle={language.confirm}
      onCancel={null}
      check={() => (bank && buktiTransfer ? undefined : language.digitalGoods.bankAndProof)}
      onSave={confirm}
      onSaved={({ data }) => replace('PPOB_DETAIL', { id: data.id ?? id, from })}
    >
      <InputList
        title={modMarketplace.paymentVia}
        {...pickFrom(banks)}
        value={bank && { id: bank.id, value: bank.name }}
        onChange={(chosen) => draft.set({ bank: { id: chosen.id, name: chosen.name } })}
      />
      <Input title={modMarketplace.senderName} {...draft.text('senderName')} />
      <Pair>
        <InputDate
          title={language.date}
          formatText="dd MMM yyyy"
          value={date}
          onChange={(picked) => draft.set({ date: picked })}
        />
        <InputTime title={language.time} value={time} onChange={(picked) => draft.set({ time: picked })} />
      </Pair>
      <Input title={modMarketplace.noTransReceipt} {...draft.text('resiNo')} />
      <Input currency decimal prefixDecimal={0} title={modGlobal.transAmount} {...draft.text('amount')} />
      <Attachment photo={buktiTransfer} result={(photo) => draft.set({ buktiTransfer: photo })} />
    </FormScreen>
  );
}
