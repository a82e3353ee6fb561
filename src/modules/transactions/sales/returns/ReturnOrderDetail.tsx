import { StyleSheet, View } from 'react-native';
import {
  DOWNLOAD_ACTION,
  GET_RETURN_ORDER_ACTION,
  pathOf,
  type SalesReturnRecord,
} from '@/actions/ServiceFacade';
import {
  DocumentRow,
  Foot,
  LoadSave,
  Page,
  SideButton,
  useDocument,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { ReturnBadge } from '../StatusBadges';
import { CardReturnItems } from './CardReturnItems';
import { ReturnFacts } from './ReturnFacts';

const savePdf = ({ id, return_no }: SalesReturnRecord) =>
  DOWNLOAD_ACTION(pathOf('RETURN_ORDER/pdf', { query: { id } }), `${language.return}_${return_no}.pdf`);

/** What a customer has brought back from an order. */
export function ReturnOrderDetail() {
  const { id, reload } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_RETURN_ORDER_SCREEN');
  const document = useDocument<SalesReturnRecord>(() => GET_RETURN_ORDER_ACTION(id), { key: id, reload });
  const retur = document.data;
  return (
    <View style={styles.screen}>
      <LoadSave load={document.isBusy} />
      <Page
        record={document}
        foot={
          retur && (
            <Foot>
              <SideButton
                title={language.download}
                iconBefore={{ name: 'printer', container: styles.icon }}
                textStyle={TextStyles.semiBold}
                containerStyle={styles.button}
                onPress={() => void savePdf(retur)}
              />
            </Foot>
          )
        }
      >
        {retur && (
          <>
            <DocumentRow
              number={retur.return_no}
              date={retur.return_date}
              status={<ReturnBadge of={retur} />}
              facts={[{ label: language.totalReturn, value: retur.ftotal_amount }]}
            />
            <ReturnFacts retur={retur} document={document} />
            <CardReturnItems retur={retur} reload={document.reload} update={document.update} />
          </>
        )}
      </Page>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  button: { flex: 1, height: 44 },
  icon: { width: 28 },
});
