import { GET_TRANSACTION_TYPES_ACTION } from '@/actions/ServiceFacade';
import { DocumentList, Icon, Row, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY_DARK } from '@/theme';
import { ModalFilterTransactionType } from '../filters';
import { INCOME, KindBadge } from '../KindBadge';

export function TransactionTypes() {
  const filter = useFilter();
  const list = usePagedList(GET_TRANSACTION_TYPES_ACTION, {
    query: { ...filter.sort, search: '' },
    key: filter.value,
  });
  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        empty={language.emptyLists.transactionTypes}
        addLabel="addTransactionType"
        onAdd={() =>
          NavigationService.navigate('TRANSACTION_NAVIGATOR', {
            screen: 'FORM_TRANSACTION_TYPE_SCREEN',
          })
        }
      >
        {(type) => (
          <Row
            title={type.name || '-'}
            right={
              <>
                <KindBadge
                  type={type.type}
                  text={type.type === INCOME ? language.income : language.expense}
                />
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
      </DocumentList>
      <ModalFilterTransactionType {...filter.sheet} />
    </>
  );
}
