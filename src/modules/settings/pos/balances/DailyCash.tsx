import { StyleSheet, Text, View } from 'react-native';
import { GET_DAILY_CASH_ACTION, type DailyCashRecord } from '@/actions/ServiceFacade';
import { Icon, ListScreen, Row, useFilter, usePagedList, useToday } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { BLUE_LIGHT, GRAY5, IMG_NO_PRODUCT, SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';
import { ModalFilter, type DayFilter } from '../ModalFilter';

export function DailyCash() {
  const filter = useFilter<DayFilter>();
  const today = useToday();
  const day = filter.value?.date ?? today;
  const list = usePagedList(GET_DAILY_CASH_ACTION, {
    query: { cash_date: day, search: '', ...filter.value?.sortType },
  });
  const open = (cash: DailyCashRecord) =>
    NavigationService.navigate('POS_NAVIGATOR', {
      screen: 'DETAIL_DAILY_CASH_SCREEN',
      params: { title: cash.user_name ?? '', ...cash },
    });
  const add = () => NavigationService.navigate('POS_NAVIGATOR', { screen: 'FORM_DAILY_CASH_SCREEN' });
  return (
    <>
      <ListScreen
        list={list}
        hasBottomBar
        search
        filter={filter}
        top={
          <Text role="heading" style={[TextStyles.bold1, styles.day]}>
            {formatWithLocale(day, 'eeee, dd MMMM yyyy')}
          </Text>
        }
        empty={language.not_found}
        emptyPicture={IMG_NO_PRODUCT}
        onAdd={add}
        addLabel="addCash"
      >
        {(cash) => (
          <Row
            title={cash.user_name || '-'}
            subtitle={`${language.initialCash} ${cash.fbegin_amount ?? ''} - ${cash.fclosing_amount ?? ''}`}
            left={
              <View style={styles.shift}>
                <Text numberOfLines={2} style={[TextStyles.smallSemiBoldBlue, styles.name]}>
                  {cash.shift_name || '-'}
                </Text>
              </View>
            }
            right={<Icon name="chevron-right" color={GRAY5} />}
            onPress={() => open(cash)}
          />
        )}
      </ListScreen>
      <ModalFilter {...filter.sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  day: { marginBottom: SPACE.m },
  shift: {
    width: 64,
    minHeight: 36,
    justifyContent: 'center',
    padding: SPACE.xs,
    borderRadius: 8,
    backgroundColor: BLUE_LIGHT,
  },
  name: { textAlign: 'center' },
});
