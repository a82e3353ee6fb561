import { StyleSheet } from 'react-native';
import {
  GET_RETURN_ORDER_RETURNABLE_ACTION,
  type ReturnableLine,
  type SalesReturnRecord,
} from '@/actions/ServiceFacade';
import { Notice, SideButton, useRecord, useStack, type DocumentHost } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, TextStyles } from '@/theme';
import { ReturnedLines } from './ReturnedLines';
import { ReturnSums } from './ReturnSums';
import { ReturnCard } from '../../shared/ReturnCard';

type Props = Pick<DocumentHost, 'reload' | 'change'> & { retur: SalesReturnRecord };

export function CardReturnItems({ retur, ...host }: Props) {
  const { returnitems = [] } = retur;
  return (
    <ReturnCard
      count={returnitems.length}
      isOpen={retur.status === 'P'}
      adding={<AddProduct retur={retur} reload={host.reload} />}
    >
      <ReturnedLines retur={retur} reload={host.reload} />
      <ReturnSums retur={retur} change={host.change} />
    </ReturnCard>
  );
}

/** Opens the order's remaining returnable items, which are read again with every newly loaded return. */
function AddProduct({ retur, reload }: Omit<Props, 'change'>) {
  const { id } = retur;
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const returnable = useRecord<ReturnableLine[]>(
    () => GET_RETURN_ORDER_RETURNABLE_ACTION({ id, per_page: 999 }),
    { key: retur },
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
      onPress={() =>
        stack.navigate('ADD_RETURN_ORDER_PRODUCT_SCREEN', { return_id: id, returnable_items, reload })
      }
    />
  );
}

const styles = StyleSheet.create({ plus: { width: 24 } });
