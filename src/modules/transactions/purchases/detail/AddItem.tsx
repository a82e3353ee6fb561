import { ADD_PURCHASE_ITEM_ACTION } from '@/actions/ServiceFacade';
import {
  Input,
  InputMultiplier,
  Modal,
  Pair,
  SheetForm,
  Sum,
  useBooking,
  useDraft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { toMoney } from '@/utils';
import { inCurrency } from '../../amounts';
import { lineBody, lineTotal, pricesOf, type FoundGoods } from './newLine';

type Props = {
  purchase: { id: Id; currency_id?: string };
  /** The picked product; stays set while the sheet animates out. */
  goods?: FoundGoods;
  isVisible: boolean;
  onClose: () => void;
  reload: () => unknown;
};

export const AddItem = ({ isVisible, onClose, goods, ...rest }: Props) => (
  <Modal place="bottom" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
    {goods && <Fields {...rest} goods={goods} onClose={onClose} />}
  </Modal>
);

function Fields({ purchase, goods, onClose, reload }: Omit<Props, 'isVisible'> & { goods: FoundGoods }) {
  const { values, text } = useDraft({ qty: 1, ...pricesOf(goods) });
  const book = useBooking(['purchase', purchase.id]);
  const currency = purchase.currency_id || true;

  async function add() {
    const result = await book(() => ADD_PURCHASE_ITEM_ACTION(lineBody(purchase.id, goods, values)));
    if (result.status) await reload();
    return result;
  }

  return (
    <SheetForm title={goods.name} onSave={values.qty > 0 ? add : undefined} onClose={onClose}>
      <InputMultiplier decimal title={language.qty} {...text('qty')} />
      <Pair>
        <Input decimal title={language.buyPrice} currency={currency} {...text('buyPrice')} />
        <Input decimal title={language.sellPrice} currency={currency} {...text('sellPrice')} />
      </Pair>
      <Sum isTotal label={language.totalPrice} value={inCurrency(purchase, toMoney(lineTotal(values)))} />
    </SheetForm>
  );
}
