import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import {
  BASE_CURRENCY_ACTION,
  GET_CURRENCIES_ACTION,
  GET_CURRENCY_ACTION,
  type Currency as CurrencyRecord,
  type StoreCurrencyRecord,
} from '@/actions/ServiceFacade';
import { ListScreen, Modal, RowsField, usePagedList, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { SPACE, TextStyles } from '@/theme';
import { RateCard } from './RateCard';
import { currencyText, RateForm, type CurrencyOption } from './RateForm';

const ALL = { per_page: 1000 };

export function Currency() {
  const store = useSelectedStore();
  const currencies = useRecord<CurrencyRecord[]>(() => GET_CURRENCIES_ACTION(ALL));
  const rates = usePagedList(GET_CURRENCY_ACTION, { query: { ...ALL, page: 1 }, key: store.currency_id });
  const [open, setOpen] = useState<{ isVisible: boolean; rate?: StoreCurrencyRecord }>({ isVisible: false });
  const close = () => setOpen({ ...open, isVisible: false });

  // Optimistic: shown until the refetched store has the new currency.
  const [chosen, setChosen] = useState<{ of: typeof store; option: CurrencyOption }>();
  const base: CurrencyOption =
    chosen?.of === store
      ? chosen.option
      : { id: store.currency_id ?? '', value: store.currency_name ?? store.currency_id ?? '' };

  async function changeBase(option: CurrencyOption) {
    setChosen({ of: store, option });
    const { status } = await BASE_CURRENCY_ACTION({ currency_id: option.id });
    if (!status) setChosen(undefined);
  }

  return (
    <>
      <ListScreen
        list={rates}
        empty={language.modGlobal.dataNotExist}
        addLabel="add"
        onAdd={() => setOpen({ isVisible: true })}
        top={
          <>
            <RowsField
              title={language.salesCurrency}
              rows={currencies}
              textOf={currencyText}
              value={base}
              onChange={({ id, value }) => void changeBase({ id, value })}
            />
            {rates.items.length > 0 && (
              <Text role="heading" style={[TextStyles.bold1, styles.heading]}>
                {language.exchangeRate}
              </Text>
            )}
          </>
        }
      >
        {(rate) => <RateCard rate={rate} onPress={() => setOpen({ isVisible: true, rate })} />}
      </ListScreen>
      <Modal place="bottom" isVisible={open.isVisible} onClose={close} backdropOpacity={0.4}>
        <RateForm key={open.rate?.id} base={base} currencies={currencies} rate={open.rate} onClose={close} />
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: SPACE.xl, marginBottom: SPACE.m } });
