import { StyleSheet } from 'react-native';
import type { ReturnableLine, SalesReturnRecord } from '@/actions/ServiceFacade';
import { Notice, SideButton, useRecord, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { PRIMARY_COLOR, TextStyles } from '@/theme';
import { ReturnedLines } from './ReturnedLines';
import { ReturnSums } from './ReturnSums';
import { readReturnable } from './returned';
import { ReturnCard } from '../../shared/ReturnCard';

export function CardReturnItems({ retur }: { retur: SalesReturnRecord }) {
  const { returnitems = [] } = retur;
  return (
    <ReturnCard
      count={returnitems.length}
      isOpen={retur.status === 'P'}
      adding={<AddProduct return_id={retur.id} />}
    >
      <ReturnedLines retur={retur} />
      <ReturnSums retur={retur} />
    </ReturnCard>
  );
}

/** Shown while the order has lines left to return. */
function AddProduct({ return_id }: { return_id: Id }) {
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const returnable = useRecord<ReturnableLine[]>(() => readReturnable(return_id), { key: return_id });
  if (returnable.phase === 'failed') {
    return (
      <Notice kind="warning" text={language.loadFailed}>
        <SideButton title={language.tryAgain} onPress={() => void returnable.reload()} />
      </Notice>
    );
  }
  if (!returnable.data?.length) return null;
  return (
    <SideButton
      title={language.addProduct}
      iconBefore={{ name: 'plus', color: PRIMARY_COLOR, container: styles.plus }}
      textStyle={TextStyles.semiBoldBlueDark}
      onPress={() => stack.navigate('ADD_RETURN_ORDER_PRODUCT_SCREEN', { return_id })}
    />
  );
}

const styles = StyleSheet.create({ plus: { width: 24 } });
