import {
  GET_PPOB_LIST_TOPUP_ACTION,
  GET_PPOB_LIST_WITHDRAW_ACTION,
  type PPOBWithdrawalRecord,
} from '@/actions/ServiceFacade';
import { ListScreen, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_PPOB_EMPTY_HISTORY, IMG_PPOB_EMPTY_WITHDRAW } from '@/theme';
import { formatWithLocale } from '@/utils';
import { HistoryItem } from './widgets';

const day = (date: string) => formatWithLocale(date, 'dd MMM yyyy');

export function TopUpList() {
  const list = usePagedList(GET_PPOB_LIST_TOPUP_ACTION, { reloadOnFocus: true });
  return (
    <ListScreen list={list} empty={language.no_found_history_topup} emptyPicture={IMG_PPOB_EMPTY_HISTORY}>
      {({ id, topup_date, fnominal_point, status }) => (
        <HistoryItem
          valueDescription={`${fnominal_point ?? '-'} pts`}
          dateDescription={day(topup_date)}
          status={status}
          onClickTransaksiSingle={() =>
            NavigationService.navigate('PPOB_NAVIGATOR', {
              screen: 'PPOB_DETAIL',
              params: { id, from: 'TopUp_PPOB', title: language.modGlobal.billingDetail },
            })
          }
        />
      )}
    </ListScreen>
  );
}

function accountOf({ wd_detail }: PPOBWithdrawalRecord) {
  const { bank_account, bank, norek } = wd_detail ?? {};
  return `${bank_account?.bank_name ?? bank ?? '-'} (${bank_account?.bank_owner_name ?? norek ?? '-'})`;
}

export function WithdrawList() {
  const list = usePagedList(GET_PPOB_LIST_WITHDRAW_ACTION, { reloadOnFocus: true });
  return (
    <ListScreen list={list} empty={language.no_found_history_withdraw} emptyPicture={IMG_PPOB_EMPTY_WITHDRAW}>
      {(withdrawal) => (
        <HistoryItem
          valueDescription={withdrawal.fnominal}
          dateDescription={`${day(withdrawal.withdraw_date)} - ${accountOf(withdrawal)}`}
          status={withdrawal.status}
          onClickTransaksiSingle={() =>
            NavigationService.navigate('PPOB_NAVIGATOR', {
              screen: 'PPOB_WITHDRAW_DETAIL',
              params: { data: withdrawal },
            })
          }
        />
      )}
    </ListScreen>
  );
}
