import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DOWNLOAD_PURCHASE_RETURN_ACTION,
  GET_PURCHASE_RETURN_ACTION,
  UPDATE_RETURN_PURCHASE_STATUS_ACTION,
  type PurchaseReturnRecord,
} from '@/actions/ServiceFacade';
import {
  ConfirmDialog,
  DeleteButton,
  DocumentRow,
  Foot,
  LoadSave,
  MainButton,
  Page,
  SideButton,
  useDocument,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN1, TextStyles } from '@/theme';
import { wait } from '@/utils';
import { ReturnBadge } from '../StatusBadges';
import { CardReturnItems } from './CardReturnItems';
import { ReturnFacts } from './ReturnFacts';

const AFTER_DIALOG = 500;

/** What goes back to a supplier. */
export function ReturnPurchaseDetail() {
  const { id, reload } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_PURCHASE_RETURN_SCREEN');
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const document = useDocument<PurchaseReturnRecord>(() => GET_PURCHASE_RETURN_ACTION(id), {
    key: id,
    reload,
  });
  const [asked, setAsked] = useState<'Z' | 'X'>();
  const retur = document.data;
  const isOpen = retur?.status === 'P';

  async function setStatus(status = 'X') {
    const change = () => UPDATE_RETURN_PURCHASE_STATUS_ACTION({ return_id: id, status });
    if (!(await document.change(change))) return;
    await wait(AFTER_DIALOG);
    if (stack.isFocused()) stack.goBack();
  }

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
                onPress={() =>
                  void DOWNLOAD_PURCHASE_RETURN_ACTION({ id }, `${language.return}_${retur.return_no}.pdf`)
                }
              />
              {isOpen && (
                <MainButton
                  title={language.purchases.complete}
                  disabled={document.isBusy || !retur.returnitems?.length}
                  containerStyle={styles.button}
                  style={{ backgroundColor: GREEN1 }}
                  onPress={() => setAsked('Z')}
                />
              )}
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
            <CardReturnItems retur={retur} reload={document.reload} update={document.update} />
            <ReturnFacts retur={retur} document={document} />
            {isOpen && (
              <DeleteButton
                title={language.purchases.cancelReturn}
                iconBefore={undefined}
                disabled={document.isBusy}
                onPress={() => setAsked('X')}
              />
            )}
          </>
        )}
      </Page>
      <ConfirmDialog
        kind={asked === 'X' ? 'cancel' : 'confirm'}
        isVisible={asked !== undefined}
        onClose={() => setAsked(undefined)}
        onConfirm={() => void setStatus(asked)}
        text={
          asked === 'X' ? language.purchases.cancelReturnQuestion : language.purchases.completeReturnQuestion
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  button: { flex: 1, height: 44 },
  icon: { width: 28 },
});
