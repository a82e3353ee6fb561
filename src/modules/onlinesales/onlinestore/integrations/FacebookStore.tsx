import { StyleSheet, Text, View } from 'react-native';
import { GET_FACEBOOK_STORE_ACTION, type FacebookPage } from '@/actions/ServiceFacade';
import {
  Guide,
  Page,
  Pair,
  EmptyOrError,
  Section,
  SkletonView,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, SPACE, TextStyles } from '@/theme';
import { facebookStore } from './guides';

export function FacebookStore() {
  const record = useRecord<FacebookPage[]>(GET_FACEBOOK_STORE_ACTION);
  return (
    <Page record={{ ...record, phase: 'ready' }} onRefresh={record.reload}>
      <Section title={language.facebookStore}>
        <View style={styles.row}>
          <Pair>
            <Text style={TextStyles.semiBold}>{language.idPage}</Text>
            <Text style={TextStyles.semiBold}>{language.creationTime}</Text>
          </Pair>
        </View>
        {record.phase === 'loading' ? (
          <SkletonView style={styles.waiting} />
        ) : record.phase === 'failed' ? (
          <EmptyOrError text={language.loadFailed} onRetry={() => void record.reload()} />
        ) : record.data?.length ? (
          record.data.map(({ page_id, created_time }) => (
            <View key={page_id} style={[styles.row, styles.ruled]}>
              <Pair>
                <Text selectable style={TextStyles.regular}>
                  {page_id}
                </Text>
                <Text style={TextStyles.regular}>{created_time}</Text>
              </Pair>
            </View>
          ))
        ) : (
          <Text style={[TextStyles.semiBold, styles.none]}>{language.no_data}</Text>
        )}
      </Section>
      <Guide steps={facebookStore} />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: SPACE.m },
  ruled: { borderTopWidth: 1, borderTopColor: GRAY3 },
  waiting: { height: 44, borderRadius: 8, marginBottom: SPACE.s },
  none: {
    padding: SPACE.l,
    marginBottom: SPACE.s,
    borderRadius: 10,
    textAlign: 'center',
    backgroundColor: GRAY3,
  },
});
