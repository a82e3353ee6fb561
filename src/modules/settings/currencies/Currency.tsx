import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import {
  BASE_CURRENCY_ACTION,
  GET_CURRENCIES_ACTION,
  GET_CURRENCY_ACTION,
  type Currency as CurrencyRecord,
  type RootState,
  type StoreCurrency,
} from '@/actions/ServiceFacade';
import {
  Icon,
  ListScreen,
  Modal,
  Row,
  RowsField,
  usePagedList,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { RateForm, type CurrencyOption } from './RateForm';

const ALL = { per_page: 1000 };

const textOf = ({ name, id }: CurrencyRecord) => `${name} (${id})`;

/** The currency in which the store sells, and what it is worth in others. */
export function Currency() {
  const store = useSelector((state: RootState) => state.auth.store);
  const currencies = useRecord<CurrencyRecord[]>(() => GET_CURRENCIES_ACTION(ALL));
  const rates = usePagedList(GET_CURRENCY_ACTION, { query: ALL, key: store.currency_id });
  const [open, setOpen] = useState<{ isVisible: boolean; rate?: StoreCurrency }>({ isVisible: false });
  const close = () => setOpen({ ...open, isVisible: false });

  // Shows at once; the store itself tells the new currency soon after.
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
              textOf={textOf}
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
        {(rate) => (
          <Row
            title={`${rate.currency_name} (${rate.currency_id})`}
            subtitle={`1 ${base.id} = ${rate.exchange_rate} ${rate.currency_id}`}
            right={<Icon name="edit-2" color={PRIMARY_COLOR} />}
            onPress={() => setOpen({ isVisible: true, rate })}
          />
        )}
      </ListScreen>
      <Modal place="bottom" isVisible={open.isVisible} onClose={close} backdropOpacity={0.4}>
        <RateForm
          base={base}
          currencies={currencies}
          textOf={textOf}
          rate={open.rate}
          onClose={close}
          onChanged={rates.reload}
        />
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: SPACE.xl, marginBottom: SPACE.m } });
