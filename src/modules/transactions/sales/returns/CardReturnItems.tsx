import { StyleSheet } from 'react-native';
import {
  GET_RETURN_ORDER_RETURNABLE_ACTION,
  type ReturnableLine,
  type SalesReturnRecord,
} from '@/actions/ServiceFacade';
import {
  Notice,
  ReturnCard,
  SideButton,
  useRecord,
  useStack,
  type DocumentHost,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, TextStyles } from '@/theme';
import { ReturnedLines } from './ReturnedLines';
import { ReturnSums } from './ReturnSums';

type Props = DocumentHost & { retur: SalesReturnRecord };

/** The goods of a return and what they come to. */
export function CardReturnItems({ retur, reload, update }: Props) {
  const { returnitems = [] } = retur;
  return (
    <ReturnCard
      count={returnitems.length}
      isOpen={retur.status === 'P'}
      adding={<AddProduct retur={retur} reload={reload} />}
    >
      <ReturnedLines retur={retur} reload={reload} />
      <ReturnSums retur={retur} reload={reload} update={update} />
    </ReturnCard>
  );
}

/** Leads to what can still be returned of the order; it is asked again after each visit there. */
function AddProduct({ retur: { id, order_id }, reload }: Props) {
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const returnable = useRecord<ReturnableLine[]>(
    () => GET_RETURN_ORDER_RETURNABLE_ACTION({ id, per_page: 999 }),
    { key: [id, order_id], onFocus: true },
  );
  if (returnable.phase === 'failed') {
    return (
      <Notice kind="warning" text={language.loadFailed}>
        <SideButton title={language.tryAgain} onPress={() => void returnable.reload()} />
      </Notice>
    );
  }
  if (!returnable.data?.length) return null;
  const returnable_items = returnable.data;
  return (
    <SideButton
      title={language.addProduct}
      iconBefore={{ name: 'plus', color: PRIMARY_COLOR, container: styles.plus }}
      textStyle={TextStyles.semiBoldBlueDark}
      onPress={() => stack.navigate('ADD_RETURN_ORDER_PRODUCT_SCREEN', { returnable_items, reload })}
    />
  );
}

const styles = StyleSheet.create({ plus: { width: 24 } });
