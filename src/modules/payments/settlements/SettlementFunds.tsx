import { Text } from 'react-native';
import { conditions, GET_SETTLEMENTS_ACTION, periodConditions } from '@/actions/ServiceFacade';
import { periodOf, Row, usePagedList, useToday } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { TextStyles } from '@/theme';
import { formatWithLocale, isOn } from '@/utils';
import { StatusWithChevron } from '../StatusWithChevron';
import { exportFunds } from './exports';
import { ModalFilterFunds, useDatedFilter } from './filters';
import { ModalInputRangeExport, useRangeExport } from './ModalInputRangeExport';
import { PayoutBadge } from './PayoutBadge';
import { ExportButton, SettlementList } from './SettlementList';

export function SettlementFunds() {
  const filter = useDatedFilter('start_date');
  const { status, date = null } = filter.value ?? {};
  const today = useToday();
  const list = usePagedList(GET_SETTLEMENTS_ACTION, {
    query: {
      ...filter.sort,
      ...conditions(
        [
          ['settled_status', status || undefined, '='],
          ...periodConditions('start_date', periodOf(date, today)),
        ],
        {
          wantsNumber: true,
        },
      ),
    },
    key: filter.value,
    reloadOnFocus: true,
  });
  const sheet = useRangeExport((range) => exportFunds(range, status as '0' | '1' | undefined));
  return (
    <>
      <SettlementList
        list={list}
        filter={filter}
        top={<ExportButton what={language.fundsDisbursment} onPress={sheet.open} />}
      >
        {(payout) => (
          <Row
            title={`#${payout.id} - ${formatWithLocale(payout.start_date, 'dd MMMM yyyy')}`}
            right={
              <StatusWithChevron>
                <PayoutBadge text={payout.settled_status_desc} isGreen={!isOn(payout.settled_status)} />
              </StatusWithChevron>
            }
            onPress={() =>
              NavigationService.navigate('SETTLEMENT_NAVIGATOR', {
                screen: 'DETAIL_SETTLEMENT_SCREEN',
                params: payout,
              })
            }
          >
            <Text style={TextStyles.regular}>{payout.fsettlement_amount}</Text>
          </Row>
        )}
      </SettlementList>
      <ModalFilterFunds {...filter.sheet} onExport={sheet.open} />
      <ModalInputRangeExport {...sheet.dialog} />
    </>
  );
}
