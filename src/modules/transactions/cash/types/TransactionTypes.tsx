import { GET_TRANSACTION_TYPES_ACTION } from '@/actions/ServiceFacade';
import { Icon, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY_DARK } from '@/theme';
import { FilteredList } from '../../shared/FilteredList';
import { ModalFilterTransactionType } from '../filters';
import { INCOME, KindBadge } from '../KindBadge';

export const TransactionTypes = () => (
  <FilteredList
    read={GET_TRANSACTION_TYPES_ACTION}
    Filter={ModalFilterTransactionType}
    empty={language.emptyLists.transactionTypes}
    addLabel="addTransactionType"
    onAdd={() =>
      NavigationService.navigate('TRANSACTION_NAVIGATOR', { screen: 'FORM_TRANSACTION_TYPE_SCREEN' })
    }
  >
    {(type) => (
      <Row
        title={type.name || '-'}
        right={
          <>
            <KindBadge type={type.type} text={type.type === INCOME ? language.income : language.expense} />
            <Icon name="chevron-right" color={GRAY_DARK} container={{ width: 20 }} />
          </>
        }
        onPress={() =>
          NavigationService.navigate('TRANSACTION_NAVIGATOR', {
            screen: 'DETAIL_TRANSACTION_TYPE_SCREEN',
            params: { ...type, title: type.name ?? '' },
          })
        }
      />
    )}
  </FilteredList>
);
