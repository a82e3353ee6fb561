import { StyleSheet, View } from 'react-native';
import { GET_PPOB_LIST_TRANSACTION_ACTION, type PPOBTransactionRecord } from '@/actions/ServiceFacade';
import { Icon, ListScreen, MainButton, Pair, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GREEN1, IMG_PPOB_EMPTY_TRANSACTION, PRIMARY_COLOR, SPACE, WHITE } from '@/theme';
import { Points, useBalance } from './Points';
import { TransactionItem } from './widgets';

const mainLine = ({ trx_detail, product_name }: PPOBTransactionRecord) =>
  `${trx_detail?.customer_number ?? ''}${product_name ? ` - ${product_name}` : '-'}`;

export function TransactionList() {
  const list = usePagedList(GET_PPOB_LIST_TRANSACTION_ACTION);
  const balance = useBalance();
  const { topUp, withdraw } = language.modMarketplace;

  function refresh() {
    list.refresh();
    void balance.reload();
  }

  return (
    <ListScreen
      list={{ ...list, refresh }}
      empty={language.no_found_trans}
      emptyPicture={IMG_PPOB_EMPTY_TRANSACTION}
      top={
        <View style={styles.top}>
          <Points
            balance={balance}
            aside={
              <Icon
                name="clock"
                color={PRIMARY_COLOR}
                label="modMarketplace.history"
                onPress={() => NavigationService.navigate('PPOB_NAVIGATOR', { screen: 'PPOB_HISTORY' })}
                container={styles.history}
              />
            }
          >
            <Pair>
              <MainButton
                title={topUp}
                iconBefore={{ name: 'plus', color: WHITE }}
                style={styles.green}
                onPress={() =>
                  NavigationService.navigate('PPOB_NAVIGATOR', {
                    screen: 'PPOB_TOPUP_BALANCE',
                    params: { from: 'PPOB', title: 'Top up' },
                  })
                }
              />
              <MainButton
                title={withdraw}
                iconBefore={{ name: 'arrow-up-right', color: WHITE }}
                style={styles.green}
                onPress={() => NavigationService.navigate('PPOB_NAVIGATOR', { screen: 'PPOB_WITHDRAW' })}
              />
            </Pair>
          </Points>
        </View>
      }
    >
      {(sale) => (
        <TransactionItem
          dateDescription={`${sale.trx_id} - ${(sale.trx_date ?? '').slice(0, 11)}`}
          mainDescription={mainLine(sale)}
          valueDescription={sale.fharga_jual}
          status={sale.status}
          onClickTransaksiSingle={() =>
            NavigationService.navigate('PPOB_NAVIGATOR', {
              screen: 'PPOB_TRANSACTION_DETAIL',
              params: { data: sale },
            })
          }
        />
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({
  top: { marginBottom: SPACE.l },
  green: { backgroundColor: GREEN1 },
  history: { borderRadius: 20, backgroundColor: WHITE },
});
