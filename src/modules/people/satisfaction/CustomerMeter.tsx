import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GET_CUSTOMER_LIST_SATISFACTION_ACTION,
  type CustomerSatisfactionResult,
} from '@/actions/ServiceFacade';
import {
  Icon,
  InfoCard,
  InputDateRange,
  ListScreen,
  TODAY,
  useMay,
  usePagedList,
  usePeriod,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_CUSTOMER_SATISFACTION, SPACE } from '@/theme';
import { AnswerCard } from './AnswerCard';
import { ModalDownload } from './ModalDownload';

const openSettings = () =>
  NavigationService.navigate('DASHBOARD_NAVIGATOR', {
    screen: 'POS_SCREEN',
    params: { screen: 'CUSTOMER_SATISFACTION_SCREEN' },
  });

const openAnswer = (answer: CustomerSatisfactionResult) =>
  NavigationService.navigate('CUSTOMER_SUPPLIER_NAVIGATOR', {
    screen: 'CUSTOMER_METER_DETAIL_SCREEN',
    params: { title: language.satisfaction_detail, ...answer },
  });

export function CustomerMeter() {
  const { range, field } = usePeriod(TODAY);
  const [isDownloading, setDownloading] = useState(false);
  const maySet = useMay('rating_customer')('index');
  const { startDate: from, endDate: to } = range;
  const [title, text] = language.customer_satisfaction_1;
  const list = usePagedList(GET_CUSTOMER_LIST_SATISFACTION_ACTION, {
    query: { sort_column: 'customer_name', sort_type: 'desc', from, to, search: '' },
  });
  return (
    <>
      <ListScreen
        list={list}
        empty={language.empty_satisfaction_meter}
        emptyPicture={IMG_NO_CUSTOMER_SATISFACTION}
        top={
          <>
            <InfoCard name="customerSatisfactionMeterInfo" title={title} text={text} />
            <View style={styles.tools}>
              <Icon name="download" size={20} label="download" onPress={() => setDownloading(true)} />
              <InputDateRange type={1} {...field} container={styles.period} />
              {maySet && (
                <Icon name="settings" size={20} label="people.ratingSettings" onPress={openSettings} />
              )}
            </View>
          </>
        }
      >
        {(answer) => <AnswerCard answer={answer} onPress={() => openAnswer(answer)} />}
      </ListScreen>
      <ModalDownload
        isVisible={isDownloading}
        onClose={() => setDownloading(false)}
        startDt={from}
        endDt={to}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs, marginBottom: SPACE.m },
  period: { flex: 1 },
});
