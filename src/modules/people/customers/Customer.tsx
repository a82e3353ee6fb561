import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DOWNLOAD_CUSTOMERS_ACTION,
  GET_CUSTOMERS_ACTION,
  type CustomerRecord,
} from '@/actions/ServiceFacade';
import {
  DocumentRow,
  ListScreen,
  ModalRanges,
  StatusBadge,
  useFilter,
  useOnChange,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_USER } from '@/theme';
import { formatWithLocale } from '@/utils';
import { Initial } from './Initial';
import { ModalFilter, type CustomerFilter } from './ModalFilter';

export function Customer() {
  const params = useRoute().params as { itemType?: string } | undefined;
  const filter = useFilter<CustomerFilter>();
  const [isExporting, setExporting] = useState(false);
  const [sheet, setSheet] = useState(0);
  // The types tab opens this list filtered by one type.
  useOnChange(
    params,
    () => {
      if (params?.itemType) {
        filter.set({ type: params.itemType });
        setSheet(sheet + 1);
      }
    },
    { immediate: true },
  );

  const type = filter.value?.type;
  const query = {
    ...filter.sort,
    search: '',
    ...(type && { search_column: 'customer_type_name', search_text: type }),
  };
  const list = usePagedList(GET_CUSTOMERS_ACTION, { query, key: filter.value });
  const { search } = list;

  const open = (customer: CustomerRecord) =>
    NavigationService.navigate('CUSTOMER_SUPPLIER_NAVIGATOR', {
      screen: 'CUSTOMER_DETAIL_SCREEN',
      params: { ...customer, title: customer.name },
    });
  const add = () =>
    NavigationService.navigate('CUSTOMER_SUPPLIER_NAVIGATOR', {
      screen: 'CUSTOMER_FORM_SCREEN',
    });

  return (
    <>
      <ListScreen
        hasBottomBar
        search
        list={list}
        filter={filter}
        count="customer"
        empty={language.not_found_customer}
        emptySearch={language.not_found_search_customer}
        emptyPicture={IMG_NO_USER}
        onAdd={add}
        addLabel="addCustomer"
      >
        {(customer) => (
          <DocumentRow
            left={<Initial name={customer.name} />}
            number={customer.name}
            subtitle={customer.code || String(customer.id ?? '-')}
            status={
              <View style={styles.type}>
                <StatusBadge text={customer.customer_type_name} />
              </View>
            }
            facts={[
              { label: language.loyaltyPoint, value: `${customer.fbalance_points || 0} pts` },
              { label: language.deposit, value: customer.fdeposit_balance || '0' },
            ]}
            onPress={() => open(customer)}
          />
        )}
      </ListScreen>
      <ModalFilter key={sheet} {...filter.sheet} type={type} onOpenOptions={() => setExporting(true)} />
      <ModalRanges
        isVisible={isExporting}
        onClose={() => setExporting(false)}
        onSelect={({ from, to }, p) =>
          void DOWNLOAD_CUSTOMERS_ACTION(
            { ...query, search, p, type: 'xlsx' },
            `${[language.customer, language.row, from, to, formatWithLocale()].join('_')}.xlsx`,
          )
        }
      />
    </>
  );
}

// A long type name must leave room for the customer's name.
const styles = StyleSheet.create({ type: { maxWidth: '45%' } });
